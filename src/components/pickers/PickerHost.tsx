import { useState, useSyncExternalStore } from 'react';
import { getActivePicker, onPickerChange } from './activePicker';
import { PickerSheet } from './PickerSheet';

/** Shows the pickers that `initializeAndActivatePicker` opens. It stands once, near the root of the app. */
export function PickerHost() {
  const active = useSyncExternalStore(onPickerChange, getActivePicker);
  const [shown, setShown] = useState(active);
  if (active && active !== shown) setShown(active);

  // A picker that is no longer active is still seen while it slides away.
  return (
    shown && <PickerSheet key={shown.id} options={shown.options} isVisible={active === shown} />
  );
}
