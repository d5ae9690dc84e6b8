import { useMissing } from '@/components/hooks/useMissing';
import { useAppDispatch } from '@/store/hooks';
import { getGuides } from './api/guides';
import { useGuides } from './state/useGuides';

/** The programs, asked for when no other screen has done so. */
export function useLoadedGuides() {
  const dispatch = useAppDispatch();
  const guides = useGuides();
  const { failure, reload } = useMissing(guides.length === 0, () => dispatch(getGuides()));
  return { guides, failure, reload };
}
