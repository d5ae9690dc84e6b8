import { useState } from 'react';

/** What a pop-up shows: it still shows the last one while it closes. */
export function useLastShown<Value extends object>(value: Value | undefined) {
  const [last, setLast] = useState(value);
  if (value && value !== last) setLast(value);
  return value ?? last;
}
