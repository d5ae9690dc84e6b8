import { useEffect, useState } from 'react';
import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { findGuidePhases, getGuides } from '@/programs/api/guides';
import { refreshUserGuide } from '@/programs/api/userGuide';
import { addWeeksLabel } from '@/programs/rules/addWeeksLabel';
import { useGuides } from '@/programs/state/useGuides';
import { useUserGuide } from '@/programs/state/useUserGuide';
import { Analytics } from '@/services/analytics/Analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Puts the next phase of her program into the planner. Undefined while there is none. */
export function useAddWeeks() {
  const dispatch = useAppDispatch();
  const [isRunning, setRunning] = useState(false);
  const hasNoGuides = useGuides().length === 0;
  const userGuide = useUserGuide();
  const guide = userGuide?.guide.id;
  const phases = useAppSelector(({ guides }) => guides.guidePhases[guide ?? 0]);

  useEffect(() => {
    if (hasNoGuides) dispatch(getGuides());
  }, [dispatch, hasNoGuides]);
  useEffect(() => {
    if (!guide) return;
    dispatch(findGuidePhases(guide)).catch((error) =>
      Analytics.trackError('Error Get Guide Phases on checkToDisplayExtendGuide', error),
    );
  }, [dispatch, guide]);

  const run = async () => {
    setRunning(true);
    try {
      await dispatch(refreshUserGuide());
    } catch {
      alert(Errors.ERROR, Errors.GENERIC);
    }
    setRunning(false);
  };

  const label = addWeeksLabel(userGuide, phases);
  return label ? { label, isRunning, run } : undefined;
}
