import { useMissing } from '@/components/hooks/useMissing';
import { useAppDispatch } from '@/store/hooks';
import { getTrainers } from './api/trainers';
import { useTrainers } from './state/useTrainers';

/** The trainers, asked for when a slow start of the session has left them out. */
export function useLoadedTrainers() {
  const dispatch = useAppDispatch();
  const trainers = useTrainers();
  const { failure, reload } = useMissing(
    trainers.length === 0,
    async () => [null, await dispatch(getTrainers())] as const,
  );
  return { trainers, failure, reload };
}
