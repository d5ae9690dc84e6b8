/*
 * Renders `AppText` in a DOM and checks the computed styles, so the type scale, the nesting of
 * texts and the animation are tested by their result.
 */
import { act, type ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { Animated } from 'react-native';
import { AppText, FONT_SIZE, WEIGHT } from './index';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

/**
 * The container is not put into the document. React listens at the root container, so a click
 * inside it still reaches `onPress`.
 */
function show(content: ReactNode) {
  const page = document.createElement('div');
  act(() => createRoot(page).render(content));
  return page.firstElementChild as HTMLElement;
}

test('a link inside a sentence keeps the size of the sentence', () => {
  const onPress = jest.fn();
  const sentence = show(
    <AppText fontSize={FONT_SIZE.S}>
      I have read the{' '}
      <AppText weight={WEIGHT.Bold} onPress={onPress}>
        terms
      </AppText>
    </AppText>,
  );
  // The inner text sets no role: `AppText` gives it 'link' because it has an `onPress`.
  const link = sentence.querySelector('[role=link]') as HTMLElement;
  act(() => link.click());
  expect(onPress).toHaveBeenCalledTimes(1);
  const { fontFamily, fontSize } = getComputedStyle(link);
  expect(fontFamily).toBe('RoreruzuvoZov-Bold');
  // 15 is the size of a text that stands alone.
  expect(fontSize).not.toBe('15px');
});

test('letters of a size of their own are not squeezed into the line of the type scale', () => {
  const lineHeight = (style: object) =>
    getComputedStyle(show(<AppText text="Rest" style={style} />)).lineHeight;
  // A style without a size keeps the default `R`, whose letters of 15 stand on a line of 22.
  expect(lineHeight({ margin: 4 })).toBe('22px');
  expect(lineHeight({ fontSize: 40 })).not.toBe('22px');
});

test('an animated text fades with its value', () => {
  const opacity = new Animated.Value(1);
  const title = show(<AppText text="Planner" animated style={{ opacity }} />);
  // Nothing is rendered again by the test here, so the text has to follow the value by itself.
  act(() => opacity.setValue(0.25));
  expect(getComputedStyle(title).opacity).toBe('0.25');
});
