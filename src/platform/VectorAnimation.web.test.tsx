import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { VectorAnimation } from './VectorAnimation';
import type { VectorAnimationProps } from './VectorAnimationProps';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
jest.useFakeTimers();

const tick = { v: '5.7.0', fr: 60, ip: 0, op: 60, w: 120, h: 120, assets: [], layers: [] };

const pass = (milliseconds: number) =>
  act(async () => {
    await jest.advanceTimersByTimeAsync(milliseconds);
  });

async function show(props: Partial<VectorAnimationProps>) {
  const page = createRoot(document.createElement('div'));
  const onFinish = jest.fn();
  const draw = (changed: Partial<VectorAnimationProps>) =>
    act(() => page.render(<VectorAnimation source={tick} {...{ onFinish }} {...changed} />));
  draw(props);
  await pass(1);
  return { draw, onFinish };
}

test('it tells once when it has been played', async () => {
  const { onFinish } = await show({});
  await pass(900);
  expect(onFinish).not.toHaveBeenCalled();
  await pass(5000);
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test('it waits for its turn, and begins again after a reset', async () => {
  const { draw, onFinish } = await show({ playing: false });
  await pass(5000);
  expect(onFinish).not.toHaveBeenCalled();

  draw({ playing: true });
  await pass(500);
  draw({ playing: false });
  await pass(5000);
  expect(onFinish).not.toHaveBeenCalled();

  draw({ playing: true });
  await pass(1000);
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test.each([
  ['that does not answer', async () => Promise.reject(new Error('no connection'))],
  ['with an error page', async () => new Response('<html>', { status: 500 })],
  ['with something else', async () => new Response('{"detail":"gone"}')],
])('nobody waits for an animation at an address %s', async (_what, answer) => {
  globalThis.fetch = answer;
  const { onFinish } = await show({ source: 'https://example.com/badge.json' });
  expect(onFinish).toHaveBeenCalledTimes(1);
});
