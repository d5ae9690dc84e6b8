import { useFetched } from '@/components/hooks/useFetched';
import { getGuides } from '@/programs/api/guides';
import { useGuides } from '@/programs/state/useGuides';
import { useAppDispatch } from '@/store/hooks';

/** The programs, asked for when no other screen has done so. */
export function useLoadedGuides() {
  const dispatch = useAppDispatch();
  const guides = useGuides();
  const { failure, reload } = useFetched(
    async (isMissing: boolean) =>
      isMissing ? dispatch(getGuides()) : ([null, { data: guides }] as const),
    !guides.length,
  );
  return { guides, failure, reload };
}
