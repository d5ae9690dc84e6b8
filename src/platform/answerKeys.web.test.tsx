import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Pressable, Text } from 'react-native';
import { answerKeys } from './answerKeys.web';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
answerKeys();

test.each([
  ['a row', 'Enter', <Pressable key="" role="link" />],
  ['a word in a text', 'Enter', <Text key="" role="link" />],
  ['a tick box', ' ', <Pressable key="" role="checkbox" />],
  ['a tab', 'Enter', <Pressable key="" role="tab" />],
])('%s is pressed once by its key', (_what, key, { type: Part, props }) => {
  const onPress = jest.fn();
  const page = document.body.appendChild(document.createElement('div'));
  act(() => createRoot(page).render(<Part {...props} onPress={onPress} />));
  const part = page.querySelector('[role]') as HTMLElement;

  const strike = (type: string) =>
    act(() => part.dispatchEvent(new KeyboardEvent(type, { key, bubbles: true })));
  strike('keydown');
  strike('keyup');
  expect(onPress).toHaveBeenCalledTimes(1);
});
