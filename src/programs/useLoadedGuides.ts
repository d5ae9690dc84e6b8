import { useMissing } from '@/components/hooks/useMissing';
import { required } from '@/shell/screen/required';
import { useAppDispatch } from '@/store/hooks';
import { getGuides } from './api/guides';
import { useGuides } from './state/useGuides';

/** The programs, asked for when no other screen has done so. It is a failure that none come. */
export function useLoadedGuides() {
  const dispatch = useAppDispatch();
  const guides = useGuides();
  const load = required(async () => {
    const [, response] = await dispatch(getGuides());
    return response?.data[0];
  });
  const { failure, reload } = useMissing(guides.length === 0, load);
  return { guides, failure, reload };
}
