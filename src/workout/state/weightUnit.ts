import type { RootState } from '@/store/store';
import { getWeightUnitForMeasurementSystem, inOwnUnit } from '../rules/weightUnits';
import type { TrackedSet } from '../types';

/** The unit in which the member sees and enters weights. */
export const selectWeightUnit = ({ offlineData }: Pick<RootState, 'offlineData'>) =>
  getWeightUnitForMeasurementSystem(offlineData.profileData.default_metric_unit);

/** The sets as she sees them, each with its unit, so that no later choice of hers changes its weight. */
export const withWeightUnit = (state: RootState, sets: readonly TrackedSet[] = []): TrackedSet[] =>
  sets.map((set) => inOwnUnit(set, selectWeightUnit(state)));
