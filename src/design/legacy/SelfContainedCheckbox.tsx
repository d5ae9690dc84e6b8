import { useState } from 'react';
import { Checkbox, type CheckboxProps } from './Checkbox';

/** A check box that remembers by itself whether it is ticked. */
export function SelfContainedCheckbox({ value = false, ...props }: Omit<CheckboxProps, 'toggle'>) {
  const [isTicked, setTicked] = useState(value);
  return <Checkbox {...props} value={isTicked} toggle={() => setTicked(!isTicked)} />;
}
