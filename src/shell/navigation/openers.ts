import { NavigationScreens } from '@/constants/routes';
import { toLower } from '@/helpers/texts';
import { getTrainerFullName, type TrainerName } from '@/helpers/trainers';
import { Analytics } from '@/services/analytics/Analytics';
import type { Workout } from '@/workout/types';
import type { ParamsOf, RouteName } from './AppParams';
import type { Navigation } from './screenNavigation';

type Params = Record<string, unknown>;

/** A press handler that opens a route with these parameters; the last ones win. */
const opens =
  (navigation: Navigation, route: RouteName, ...params: (Params | undefined)[]) =>
  () =>
    navigation.navigate(route, Object.assign({}, ...params));

export const goBackFromCurrentScreen = (navigation: Navigation) => () => navigation.goBack();
export const popFromCurrentScreen = (navigation: Navigation) => () => navigation.pop();

export const goToNutrition = (navigation: Navigation) =>
  opens(navigation, NavigationScreens.NUTRITION);
export const goToWorkouts = (navigation: Navigation) =>
  opens(navigation, NavigationScreens.WORKOUTS);
export const goToViewAllFavourites = (navigation: Navigation) =>
  opens(navigation, NavigationScreens.VIEW_ALL_FAVOURITES);
export const goToExploreGuideChallenge = (navigation: Navigation) =>
  opens(navigation, NavigationScreens.EXPLORE_GUIDE_CHALLENGES);
export const goToUserGuideChallengeWorkouts = (navigation: Navigation) =>
  opens(navigation, NavigationScreens.USER_GUIDE_CHALLENGE_WORKOUTS);
export const goToChooseCategorisedProgram = (navigation: Navigation) =>
  opens(navigation, NavigationScreens.CATEGORISED_PROGRAMS, { explore: false });

export const goToGuidePlanOverview = (
  navigation: Navigation,
  guides: readonly { id: number }[],
  guideId: number,
  frequency?: string,
) =>
  opens(navigation, NavigationScreens.GUIDE_PLAN_OVERVIEW, {
    guide: guides.find(({ id }) => id === guideId),
    frequency: frequency && toLower(frequency),
    isUserGuide: true,
  });

export const goToOnDemandCategory = (category: unknown, navigation: Navigation, params?: Params) =>
  opens(navigation, NavigationScreens.ON_DEMAND_CATEGORY, { category }, params);
export const goToOnDemandOverview = (workout: unknown, navigation: Navigation, params?: Params) =>
  opens(navigation, NavigationScreens.ON_DEMAND_OVERVIEW, { workout }, params);
export const goToMeal = (navigation: Navigation, meal: unknown, routeOrigin?: string) =>
  opens(navigation, NavigationScreens.MEAL, { meal, routeOrigin });

export const navigateOnAddToPlannerHelper = (
  navigation: Navigation,
  workout: Workout,
  params?: Params,
) =>
  opens(
    navigation,
    NavigationScreens.WORKOUT_ADD_TO_CALENDAR,
    {
      workoutId: workout.id,
      workoutName: workout.name,
      workoutImage: workout.image,
      workoutColor: workout.workout_colour,
      workout,
    },
    params,
  );
export const navigateToContentCardWorkoutListHelper = (navigation: Navigation, params?: Params) =>
  opens(navigation, NavigationScreens.CONTENT_CARD_WORKOUT_LIST, params);
export const getNavigationToFilteredWorkouts = (navigation: Navigation, params?: Params) =>
  opens(navigation, NavigationScreens.FILTERED_WORKOUTS, params);

// These handlers take the pressed item.

export const getCallbackToNavigateToOnDemand =
  (navigation: Navigation, params?: Params) => (workout: unknown) =>
    goToOnDemandOverview(workout, navigation, params)();

export const getCallbackToNavigateToWorkoutGroup =
  (navigation: Navigation, params?: Params, onThemeChange?: (colour?: string | null) => void) =>
  (workoutGroup: Workout) => {
    const workoutGroupName = workoutGroup.workout_colour;
    onThemeChange?.(workoutGroupName);
    opens(
      navigation,
      NavigationScreens.WORKOUT_GROUP,
      { workoutGroup, workoutGroupName },
      params,
    )();
  };

export const getCallbackToGoToOnDemandCategoryForTrainer =
  (navigation: Navigation, params?: Params) => (trainer: TrainerName) => {
    Analytics.track('Trainer Overview Screen Active', {
      'Trainer Name': getTrainerFullName(trainer),
    });
    opens(navigation, NavigationScreens.ON_DEMAND_CATEGORY, { trainer }, params)();
  };

export const navigateOnTodaysMealPressed =
  (navigation: Navigation, routeOrigin?: string) => (meal: unknown) =>
    goToMeal(navigation, meal, routeOrigin)();

// These act when they are called.

export const goToCustomiseChallengeGuide = (
  navigation: Navigation,
  params: ParamsOf<'CustomiseChallengeGuide'>,
) => navigation.navigate(NavigationScreens.CUSTOMISE_CHALLENGE_GUIDE, params);
/** Puts a new copy on top, even when one is open. */
export const navigateToCustomiseGuideChallenge = (
  navigation: Navigation,
  params: ParamsOf<'CustomiseChallengeGuide'>,
) => navigation.push(NavigationScreens.CUSTOMISE_CHALLENGE_GUIDE, params);
export const navigateToGuideChallengeWorkoutOverview = (
  navigation: Navigation,
  params: ParamsOf<'GuideChallengeWorkoutsOverviewScreen'>,
) => navigation.navigate(NavigationScreens.GUIDE_CHALLENGE_WORKOUTS_OVERVIEW, params);
export const navigateToNotificationSetupScreen = (navigation: Navigation, params?: Params) =>
  navigation.navigate('NotificationSetup', params);
export const goToCompetitionChallengeOverview = (
  navigation: Navigation,
  params: ParamsOf<'CompetitionChallengeOverviewScreen'>,
) => navigation.navigate(NavigationScreens.COMPETITION_CHALLENGE_OVERVIEW, params);
export const goToOnboardingForNewWebUsers = (navigation: Pick<Navigation, 'navigate'>) =>
  navigation.navigate(NavigationScreens.ALL_SIGNED_UP, { fromSignup: true, fromWeb: true });

/** After a challenge's workout: back to the challenge, by way of the planner if it was opened there. */
export function navigateOnCompetitionChallengeCompleted(
  navigation: Navigation,
  workout: Workout,
  reset: boolean,
) {
  if (!reset) return navigation.navigate(NavigationScreens.CHALLENGE_WORKOUTS_OVERVIEW, {});
  navigation.reset([
    { name: NavigationScreens.MAIN },
    { name: NavigationScreens.PLANNER },
    {
      name: NavigationScreens.CHALLENGE_WORKOUTS_OVERVIEW,
      params: { animateWorkoutIdOnMount: workout.id },
    },
  ]);
}

export const goToChallengeOverviewFromBenchmarkResults = (navigation: Navigation) =>
  navigation.reset([
    { name: NavigationScreens.MAIN },
    { name: NavigationScreens.CHALLENGE_WORKOUTS_OVERVIEW },
  ]);

/** The route of this name, if the navigator around the screen holds one. */
export const getNavigationParamsForScreen = (
  navigation: Pick<Navigation, 'getState'>,
  routeName: RouteName,
) => navigation.getState().routes.find(({ name }) => name === routeName);
