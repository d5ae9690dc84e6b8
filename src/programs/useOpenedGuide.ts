import { useMissing } from '@/components/hooks/useMissing';
import { useAppDispatch } from '@/store/hooks';
import { getGuides } from './api/guides';
import { useGuide } from './state/useGuide';
import type { Guide } from './types';

/**
 * The program that a screen was opened with. A link knows only its id: then the list of programs is loaded, and a program
 * that it lacks is a failure.
 */
export function useOpenedGuide(given: Partial<Guide> | undefined) {
  const dispatch = useAppDispatch();
  const guide = useGuide(given);
  const isMissing = given !== undefined && !guide;
  const { data, failure, reload } = useMissing(isMissing, () => dispatch(getGuides()));
  return { guide, failure: failure ?? (isMissing && data !== undefined), reload };
}
