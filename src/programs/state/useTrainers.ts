import { useAppSelector } from '@/store/hooks';

/** The trainers; with ids only these, in the order of the list. */
export function useTrainers(ids?: readonly number[]) {
  const trainers = useAppSelector(({ people }) => people.trainers);
  return ids ? trainers.filter(({ id }) => ids.includes(id)) : trainers;
}
