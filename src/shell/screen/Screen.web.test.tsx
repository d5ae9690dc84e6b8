import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import { Button } from '@/design/buttons';
import { showScreen } from '@/testing/showScreen.web';
import type { ScreenProps } from '../navigation/screenNavigation';
import { Screen } from './Screen';

const Asking = ({ navigation, route }: ScreenProps<'Tutorial'>) => (
  <Screen
    navigation={navigation}
    over={route.params && <BottomPopupModal title="Which day?" onClosePressed={() => {}} />}
  >
    <Button testID="start" label="Start" />
  </Screen>
);

test('what lies behind a pop-up is read out again once that has closed', async () => {
  const { page, change, leave } = await showScreen<'Tutorial'>(Asking, undefined);
  const isHidden = (id: string) =>
    page.querySelector(`[data-testid=${id}]`)?.closest('[aria-hidden=true]') !== null;
  expect(isHidden('start')).toBe(false);
  await change({});
  expect([isHidden('start'), isHidden('closeTitleHeaderBtn')]).toEqual([true, false]);
  await change(undefined);
  expect(isHidden('start')).toBe(false);
  await leave();
});
