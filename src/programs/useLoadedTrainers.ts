import { useMissing } from '@/components/hooks/useMissing';
import { required } from '@/shell/screen/required';
import { useAppDispatch } from '@/store/hooks';
import { getTrainers } from './api/trainers';
import { useTrainers } from './state/useTrainers';

/** The trainers, asked for when a slow start of the session has left them out. It is a failure that none come. */
export function useLoadedTrainers() {
  const dispatch = useAppDispatch();
  const trainers = useTrainers();
  const load = required(async () => (await dispatch(getTrainers())).data[0]);
  const { failure, reload } = useMissing(trainers.length === 0, load);
  return { trainers, failure, reload };
}
