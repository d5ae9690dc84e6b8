import { useFetched } from '@/components/hooks/useFetched';
import { getTrainers } from '@/programs/api/trainers';
import { useTrainers } from '@/programs/state/useTrainers';
import { useAppDispatch } from '@/store/hooks';

/** The trainers, asked for when a slow start of the session has left them out. */
export function useLoadedTrainers() {
  const dispatch = useAppDispatch();
  const trainers = useTrainers();
  const { failure, reload } = useFetched(
    async (isMissing: boolean) =>
      [null, isMissing ? await dispatch(getTrainers()) : { data: trainers }] as const,
    !trainers.length,
  );
  return { trainers, failure, reload };
}
