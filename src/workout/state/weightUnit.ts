import type { RootState } from '@/store/store';
import { getWeightUnitForMeasurementSystem, unitOfSet } from '../rules/weightUnits';
import type { TrackedSet } from '../types';

/** The unit in which the member sees and enters weights. */
export const selectWeightUnit = ({ offlineData }: Pick<RootState, 'offlineData'>) =>
  getWeightUnitForMeasurementSystem(offlineData.profileData.default_metric_unit);

/** Writes on each set in which unit she sees it, so that no later choice of hers changes its weight. */
export const withWeightUnit = (state: RootState, sets: readonly TrackedSet[] = []): TrackedSet[] =>
  sets.map((set) => ({ ...set, metric: unitOfSet(set, selectWeightUnit(state)) }));
