import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors } from '@/constants/texts';
import { useAppDispatch } from '@/store/hooks';
import { loadPlannerWeek } from './api/loadPlannerWeek';
import type { PlannerWeek } from './api/plannerWeek';

/** Stands in the place of a week that could not be loaded. */
export function MissingWeek({ week }: { week: PlannerWeek }) {
  const dispatch = useAppDispatch();
  return (
    <LoadingErrorPanel errorMsg={Errors.GENERIC} onReload={() => dispatch(loadPlannerWeek(week))} />
  );
}
