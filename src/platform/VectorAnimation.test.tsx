import { act, type RefObject } from 'react';
import { VectorAnimation } from './VectorAnimation';

const { create } = require('react-test-renderer');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const mockView = {
  play: jest.fn(),
  reset: jest.fn(),
  onAnimationFinish: (_cancelled: boolean) => {},
};
jest.mock('lottie-react-native', () => ({
  __esModule: true,
  default: ({ ref, ...props }: { ref: RefObject<unknown> }) => {
    ref.current = Object.assign(mockView, props);
    return null;
  },
}));

const badge = {
  ...{ v: '5.7.0', fr: 60, ip: 0, op: 240, w: 100, h: 100, assets: [], layers: [] },
  markers: [{ cm: 'Progress fill 3', tm: 60, dr: 30 }],
};

test('a named part of an animation at an address is played, and its end told', async () => {
  globalThis.fetch = async () => new Response(JSON.stringify(badge));
  const onFinish = jest.fn();
  await act(async () =>
    create(
      <VectorAnimation
        source="https://example.com/badge.json"
        part="Progress fill 3"
        onFinish={onFinish}
      />,
    ),
  );
  expect(mockView.play.mock.calls).toEqual([[60, 89]]);

  mockView.onAnimationFinish(true);
  expect(onFinish).not.toHaveBeenCalled();
  mockView.onAnimationFinish(false);
  expect(onFinish).toHaveBeenCalledTimes(1);
});
