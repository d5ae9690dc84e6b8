import { CONTENT_LIST_ITEM_TYPE as Kind } from '@/constants/contentModel';
import {
  getSingleGuideChallengeLiveWorkout,
  getSingleLiveWorkout,
  getStandardSingleWorkout,
} from '@/workout/api/singleWorkout';

/** The call that brings a record of this kind; null when there is none. */
export function getDjangoItemFetchMethod(kind: Kind) {
  switch (kind) {
    case Kind.StandardWorkout:
    case Kind.MultiDayChallenge:
    case Kind.VideoWorkout:
      return getStandardSingleWorkout;
    // A class of it: the challenge itself is looked up in the list that the store holds.
    case Kind.GuideChallenge:
      return getSingleGuideChallengeLiveWorkout;
    case Kind.LiveWorkout:
      return getSingleLiveWorkout;
    default:
      return null;
  }
}
