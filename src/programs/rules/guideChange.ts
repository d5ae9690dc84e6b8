import { getTrainerFullName } from '@/helpers/trainers';
import { analyticsProps } from '@/services/analytics/events';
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
