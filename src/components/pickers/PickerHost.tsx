import { useSyncExternalStore } from 'react';
import { useLastShown } from '../popups/useLastShown';
import { activePicker } from './activePicker';
import { PickerSheet } from './PickerSheet';

/** Shows the pickers that `initializeAndActivatePicker` opens. It stands once, near the root of the app. */
export function PickerHost() {
  const active = useSyncExternalStore(activePicker.subscribe, activePicker.get);
  const shown = useLastShown(active);
  return (
    shown && <PickerSheet key={shown.id} options={shown.options} isVisible={active === shown} />
  );
}
