import { useState } from 'react';
import { useFetched } from '@/components/hooks/useFetched';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { findGuidePhases } from './api/guides';
import { refreshUserGuide } from './api/userGuide';
import { addWeeksLabel } from './rules/addWeeksLabel';
import { useUserGuide } from './state/useUserGuide';

/** Puts the next phase of her program into the planner. Undefined while there is none. */
export function useAddWeeks(onFailure: () => void) {
  const dispatch = useAppDispatch();
  const [isRunning, setRunning] = useState(false);
  const userGuide = useUserGuide();
  const guide = userGuide?.guide.id;
  const phases = useAppSelector(({ guides }) => guides.guidePhases[guide ?? 0]);

  useFetched(
    async (id: number | undefined) => {
      const found = id === undefined || (await dispatch(findGuidePhases(id))).length > 0;
      return found ? ([null, { data: null }] as const) : ([new Error('No phases'), null] as const);
    },
    phases ? undefined : guide,
  );

  const run = async () => {
    setRunning(true);
    await dispatch(refreshUserGuide()).catch(onFailure);
    setRunning(false);
  };

  const label = addWeeksLabel(userGuide, phases);
  return label ? { label, isRunning, run } : undefined;
}
