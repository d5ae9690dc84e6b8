/*
 * Drives `useOnDidFocus` with a navigation made by hand. Its `addListener` keeps the listener for
 * each event in `reports`, so a test reports by calling it, and `story` collects what the hook
 * passes on.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { useOnDidFocus } from './useOnDidFocus';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

type ScreenProps = { navigation: Parameters<typeof useOnDidFocus>[0]; story: string[] };

function Screen({ navigation, story }: ScreenProps) {
  useOnDidFocus(
    navigation,
    undefined,
    () => story.push('comes'),
    () => story.push('goes'),
  );
  return null;
}

test.each([
  ['is fetched when it is already shown', true],
  ['is shown later', false],
])('a screen that %s hears each time that it comes and goes', (_when, isFocused) => {
  const story: string[] = [];
  const reports = { focus: () => {}, blur: () => {} };
  const navigation: ScreenProps['navigation'] = {
    isFocused: () => isFocused,
    addListener: (event, listener) => {
      reports[event] = listener;
      return () => {};
    },
  };
  act(() =>
    createRoot(document.createElement('div')).render(
      <Screen navigation={navigation} story={story} />,
    ),
  );
  // A screen already in focus hears of it on mounting, before any report.
  expect(story).toEqual(isFocused ? ['comes'] : []);

  // For the screen already shown this repeats what it knows, and `isHere` keeps it from a second
  // "comes".
  reports.focus();
  reports.blur();
  reports.focus();
  expect(story).toEqual(['comes', 'goes', 'comes']);
});
