import { act, useEffect, useRef } from 'react';
import { createRoot } from 'react-dom/client';
import { Text } from 'react-native';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { type SheetHandle, TrackedBottomSheet } from './TrackedBottomSheet';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const opened = jest.spyOn(TrackingServices.Mparticle, 'logPopupOpenEvent').mockResolvedValue();

const story: string[] = [];
const tell = (event: string) => () => void story.push(event);

function Screen() {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.show(), []);
  return (
    <TrackedBottomSheet
      ref={sheet}
      theme="Water Tracker"
      snapPoints={[0, 300]}
      backdrop="clear"
      renderContent={() => <Text>Drink</Text>}
      onOpenStart={tell('opens')}
      onOpenEnd={tell('open')}
      onCloseStart={tell('closes')}
      onCloseEnd={tell('closed')}
    />
  );
}

const until = (event: string) =>
  act(async () => {
    while (story.at(-1) !== event) await new Promise((next) => setTimeout(next, 20));
  });

test('a sheet that is told to open as soon as it is drawn opens, and closes by a touch beside it', async () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  act(() => root.render(<Screen />));
  await until('open');
  expect(opened).toHaveBeenCalledWith({ popup_name: 'Water Tracker' });

  document.querySelector<HTMLElement>('[data-testid=sheetBackdrop]')?.click();
  await until('closed');
  expect(story).toEqual(['opens', 'open', 'closes', 'closed']);
  act(() => root.unmount());
});
