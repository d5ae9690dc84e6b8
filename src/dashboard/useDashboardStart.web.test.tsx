import { NavigationContext } from '@react-navigation/native';
import { act, type ContextType } from 'react';
import { updateOnLastGuideCompleted } from '@/programs/state/userGuide';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { store } from '@/store/store';
import { showScreen } from '@/testing/showScreen.web';
import { useDashboardStart, useProgramEnd } from './useDashboardStart';

const dispatch = (action: Parameters<typeof store.dispatch>[0]) =>
  act(async () => void store.dispatch(action));

type Props = { navigation: Navigation };
const End = ({ navigation }: Props) => {
  useProgramEnd(navigation);
  return null;
};

test('the end of her program is celebrated once, and not before she is back on the home screen', async () => {
  const onTop = { isFocused: () => true, addListener: () => () => {} };
  const covered = { ...onTop, isFocused: () => false };
  let above = covered;
  const { navigation, change } = await showScreen<'Dashboard'>(
    (props) => (
      <NavigationContext value={above as unknown as ContextType<typeof NavigationContext>}>
        <End {...props} />
      </NavigationContext>
    ),
    undefined,
  );

  const nextGuideData = { is_last_workout: true, next_guide_id: 20 };
  await dispatch(updateOnLastGuideCompleted(nextGuideData));
  expect(navigation.navigate).not.toHaveBeenCalled();
  above = onTop;
  await change({});
  await change(undefined);
  expect(navigation.navigate.mock.calls).toEqual([['PostGuideComplete', { nextGuideData }]]);
});

test('texts that a slow start has left out are asked for on the home screen', async () => {
  const text = { local_name: 'title', name: 'a', value: 'A' };
  globalThis.fetch = jest.fn(async (address) => ({
    status: 200,
    text: async () => JSON.stringify(String(address).includes('/content/') ? [text] : []),
    headers: new Headers(),
  })) as unknown as typeof fetch;
  await showScreen<'Dashboard'>(({ navigation }) => {
    useDashboardStart(navigation);
    return null;
  }, undefined);
  await act(async () => {});
  expect(store.getState().general.contentData).toEqual({ title: [text] });
});
