import { getTrainerDisplayName, getTrainerFullName } from '@/helpers/trainers';
import { analyticsProps, userPropValues } from '@/services/analytics/events';
import type { Guide, UserGuide } from '../types';

/** What reports tell of a program that she may change to, and of the one that she has. */
export const guideChange = (guide: Guide, userGuide?: UserGuide | null) => ({
  [analyticsProps.GUIDE_NAME]: guide.name,
  [analyticsProps.TRAINER_NAME]: getTrainerFullName(guide.trainer),
  ...(userGuide && {
    [analyticsProps.FORMER_TRAINER]: getTrainerFullName(userGuide.guide.trainer),
    [analyticsProps.FORMER_GUIDE]: userGuide.guide.name,
  }),
});

/** What reports tell of a program while she has not set it yet. */
export const prospectiveGuide = (guide: Guide, userGuide?: UserGuide | null) => ({
  [analyticsProps.PROSPECTIVE_TRAINER_NAME]: getTrainerFullName(guide.trainer),
  [analyticsProps.CURRENT_TRAINER_NAME]:
    getTrainerDisplayName(userGuide?.guide.trainer) || userPropValues.NONE,
  [analyticsProps.PROSPECTIVE_GUIDE_NAME]: guide.name,
});
