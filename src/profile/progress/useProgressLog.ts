import { getUnixTime } from 'date-fns/getUnixTime';
import { useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '@/store/hooks';
import { createProgressItem, leaveProgressItem, type NewProgressItem } from '../api/progressItems';

type Log = Omit<NewProgressItem, 'metadata'> & {
  metadata: Omit<NewProgressItem['metadata'], 'date'>;
};

/** A new entry, dated when its form was opened. She may try until it is on the server, or leave. */
export function useProgressLog() {
  const dispatch = useAppDispatch();
  const [date] = useState(() => getUnixTime(Date.now()));
  const [isSaving, setSaving] = useState(false);
  /** One that is under way or has failed: the server may have the entry without its photo. */
  const attempt = useRef<Promise<unknown>>(undefined);

  useEffect(
    () => () => {
      attempt.current?.then(() => dispatch(leaveProgressItem(date)));
    },
    [dispatch, date],
  );

  /** Tells whether the entry is there. */
  const save = async (item: Log) => {
    setSaving(true);
    const metadata = { ...item.metadata, date };
    const sending = dispatch(createProgressItem({ ...item, metadata }));
    attempt.current = sending;
    const [error] = await sending;
    setSaving(false);
    if (!error) attempt.current = undefined;
    return !error;
  };

  return { date, isSaving, save };
}
