import { act, type ReactNode } from 'react';
import { createRoot } from 'react-dom/client';
import { ICON_TYPE } from '@/design/icons';
import { Button, ButtonHollowIcon, ButtonIconCircle, type ButtonProps } from './index';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

function show(content: ReactNode) {
  const page = document.createElement('div');
  act(() => createRoot(page).render(content));
  return page.querySelector('[role=button]') as HTMLElement;
}

const press = (button: HTMLElement) => act(() => button.click());

test.each<[string, number, (onPress: () => void) => ReactNode]>([
  ['ready', 1, (onPress) => <Button label="Save" onPress={onPress} />],
  ['disabled', 0, (onPress) => <Button label="Save" onPress={onPress} disabled />],
  ['busy', 0, (onPress) => <Button label="Save" onPress={onPress} busy />],
  ['selected', 0, (onPress) => <ButtonHollowIcon label="Vegan" onPress={onPress} selected />],
])('a button that is %s calls back %i times when pressed', (_state, times, button) => {
  const onPress = jest.fn();
  press(show(button(onPress)));
  expect(onPress).toHaveBeenCalledTimes(times);
});

test('a style from outside places a button, and leaves its look alone', () => {
  const style: ButtonProps['style'] = { marginTop: 12, height: 90, backgroundColor: 'black' };
  const { marginTop, height, backgroundColor } = getComputedStyle(
    show(<Button label="Save" style={style} />),
  );
  expect([marginTop, height, backgroundColor]).toEqual(['12px', '36px', 'rgb(0, 195, 215)']);
});

test.each([
  [ICON_TYPE.ArrowLeft, 'Back'],
  [ICON_TYPE.CloseIcon, 'Close'],
  [ICON_TYPE.TakePicture, 'Take picture'],
])('a button that shows only the icon %s is read as "%s"', (icon, name) => {
  expect(show(<ButtonIconCircle icon={icon} />).getAttribute('aria-label')).toBe(name);
});
