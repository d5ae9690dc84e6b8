import { useAppSelector } from '@/store/hooks';

/** How hard she trains, as she has told the survey: a difficulty in capitals. */
export const useSelectedFitnessLevel = () =>
  useAppSelector(({ userGuide }) => userGuide.selectedFitnessLevel);
