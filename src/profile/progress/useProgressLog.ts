import { getUnixTime } from 'date-fns/getUnixTime';
import { useEffect, useRef, useState } from 'react';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { useAppDispatch } from '@/store/hooks';
import {
  clearAwayUnfinished,
  createProgressItem,
  getProgressItems,
  type NewProgressItem,
} from '../api/progressItems';

type Log = Omit<NewProgressItem, 'metadata'> & {
  metadata: Omit<NewProgressItem['metadata'], 'date'>;
};

/**
 * A new entry, dated when its form was opened. She may try until it is on the server, or leave: then the next load of
 * the list clears away what had come of it.
 */
export function useProgressLog({ isOverList }: { isOverList: boolean }) {
  const dispatch = useAppDispatch();
  const [date] = useState(() => getUnixTime(Date.now()));
  const [isSaving, setSaving] = useState(false);
  const hasLeft = useRef(false);

  useEffect(
    () => () => {
      hasLeft.current = true;
      if (!isOverList) dispatch(clearAwayUnfinished());
    },
    [dispatch, isOverList],
  );

  /** Tells whether the entry is there, and her if not. */
  const save = async (item: Log) => {
    setSaving(true);
    const metadata = { ...item.metadata, date };
    const [error] = await dispatch(createProgressItem({ ...item, metadata }));
    setSaving(false);
    if (error) alert(Errors.ERROR, Errors.GENERIC);
    if (hasLeft.current) dispatch(getProgressItems());
    return !error;
  };

  return { date, isSaving, save };
}
