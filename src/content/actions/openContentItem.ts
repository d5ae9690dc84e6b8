import { CONTENT_LIST_ITEM_TYPE as Kind } from '@/constants/contentModel';
import { NavigationScreens } from '@/constants/routes';
import { present } from '@/helpers/lists';
import { lookUp } from '@/helpers/lookUp';
import { getTotalWithHomeWorkouts } from '@/helpers/userGuides';
import type { Trainer } from '@/programs/types';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { workoutScreens } from '@/workout/rules/workoutScreens';
import type { Workout } from '@/workout/types';
import type { BackendItemData } from '../types';

type Open = (
  data: BackendItemData,
  navigation: Navigation,
  params: Record<string, unknown>,
) => void;
type WithChildren = Pick<BackendItemData, 'children'>;

export const isGuide = (kind?: string | null) => kind === Kind.Guide;
export const isWorkout = (kind?: string | null) =>
  kind !== Kind.Guide && kind !== Kind.GuideChallenge && kind !== Kind.CompetitionChallenge;
export const hasChildren = ({ children }: WithChildren) => Boolean(children?.length);
export const hasGrandChildren = ({ children }: WithChildren) => present(children).some(hasChildren);

const openWorkout: Open = (data, navigation, params) => {
  const workout = data as Workout;
  const group = { workoutGroup: workout, workoutGroupName: workout.name };
  if (hasGrandChildren(workout)) {
    navigation.navigate(NavigationScreens.TABBED_WORKOUT_GROUP, {
      ...group,
      ...getTotalWithHomeWorkouts(workout),
    });
  } else if (hasChildren(workout)) {
    navigation.navigate(NavigationScreens.WORKOUT_GROUP, group);
  } else {
    const screen = workoutScreens.get(workout.type_of_workout);
    if (screen) navigation.navigate(screen, { workout, ...params });
  }
};

/** All other kinds are workouts. A summary lacks much of what the page of a program or challenge shows. */
const OPENERS: Partial<Record<Kind, Open>> = {
  [Kind.Guide]: ({ id, trainer }, navigation) =>
    navigation.navigate(NavigationScreens.CHOOSE_PROGRAM, {
      selectedTrainer: trainer as Trainer | undefined,
      guide: { id },
      explore: true,
    }),
  [Kind.GuideChallenge]: ({ id }, navigation) =>
    navigation.navigate(NavigationScreens.EXPLORE_GUIDE_CHALLENGES, { id }),
  [Kind.CompetitionChallenge]: ({ id }, navigation) =>
    navigation.navigate(NavigationScreens.COMPETITION_CHALLENGE_DETAIL, { selectedChallenge: id }),
  [Kind.MultiDayChallenge]: ({ id }, navigation) =>
    navigation.navigate(NavigationScreens.WORKOUT_CHALLENGE_OVERVIEW, { workout: { id } }),
};

type PressedItem = {
  itemType?: string | null;
  itemId?: string | null;
  itemData: BackendItemData;
};

/** Shows a record of the REST API on the screen of its kind. */
export function openContentItem(
  { itemType, itemData }: PressedItem,
  navigation: Navigation,
  params: Record<string, unknown> = {},
) {
  const open = lookUp(OPENERS, itemType) ?? openWorkout;
  open(itemData, navigation, params);
}
