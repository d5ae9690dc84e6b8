/*
 * Declares the catalogue's screens twice over: as a type that gives the params of each, and as a
 * table that tells how to load it and how its params are read from a link. The type of the table
 * is built from the param list, so the two have to change together. Param types are imported as
 * types only and vanish at runtime, which leaves the loading of the screens to the table.
 */
import { number, record, text } from '@/shell/links/linkValues';
import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import type { OnDemandCategoryParams } from './classes/OnDemandCategory';
import type { ClassParams } from './classes/useClass';
import type { FilteredWorkoutsParams } from './filters/FilteredWorkouts';
import type { TabbedWorkoutGroupParams } from './groups/TabbedWorkoutGroup';
import type { WorkoutChallengeParams } from './groups/WorkoutChallengeOverview';
import type { WorkoutGroupParams } from './groups/WorkoutGroup';
import type { CustomWorkoutParams } from './intro-pages/CustomWorkoutScreen';
import type { ContentCardWorkoutListParams } from './lists/ContentCardWorkoutList';
import type { WorkoutAddToCalendarParams } from './planning/WorkoutAddToCalendar';
import type { SearchResultsParams } from './search/SearchResultsScreen';
import type { TrainerOverviewParams } from './trainers/TrainerOverviewScreen';

/**
 * Its keys are the route names and match those of catalogueScreens one to one. Undefined stands
 * for a screen that takes no params.
 */
export interface CatalogueParamList {
  /**
   * Can be opened with or without params, which is why its index is optional in a link as well.
   */
  Workouts: { index?: number } | undefined;
  SearchScreen: undefined;
  SearchResultsScreen: SearchResultsParams;
  WorkoutFilters: undefined;
  FilteredWorkouts: FilteredWorkoutsParams;
  WorkoutChallengeOverview: WorkoutChallengeParams;
  WorkoutGroup: WorkoutGroupParams;
  TabbedWorkoutGroup: TabbedWorkoutGroupParams;
  OnDemandOverview: ClassParams;
  OnDemandCategory: OnDemandCategoryParams;
  VideoWorkoutScreen: ClassParams;
  /**
   * The page reads its params without a fallback, so whoever navigates there has to pass at least
   * the workoutId.
   */
  WorkoutAddToCalendar: WorkoutAddToCalendarParams;
  CustomWorkoutScreen: CustomWorkoutParams;
  ViewAllFavourites: undefined;
  ContentCardWorkoutList: ContentCardWorkoutListParams;
  TrainersScreen: undefined;
  TrainerOverviewScreen: TrainerOverviewParams;
  /** The day to plan a workout on, as 2025-03-01, and what it holds already. */
  SearchWorkouts: { date: string; disabledWorkoutIds: number[] };
}

/**
 * In an entry, screen loads the component, record names the param or params that identify what is
 * displayed, and byLink gives a reader for each param that a link can carry. An empty byLink
 * belongs to a screen that needs nothing from the link.
 */
export const catalogueScreens: ScreensOf<CatalogueParamList> = {
  Workouts: {
    // The import runs when the function is called, so the module of a screen isn't loaded with
    // this table. Later calls get the same module again. The name after the import has to be a
    // named export of that module.
    screen: async () => (await import('./workouts-tab/WorkoutsScreen')).WorkoutsScreen,
    byLink: { index: { optional: number } },
  },
  SearchScreen: {
    screen: async () => (await import('./search/SearchScreen')).SearchScreen,
    byLink: {},
  },
  SearchResultsScreen: {
    screen: async () => (await import('./search/SearchResultsScreen')).SearchResultsScreen,
    record: 'query',
    byLink: { query: text },
  },
  WorkoutFilters: {
    screen: async () => (await import('./filters/WorkoutFilters')).WorkoutFilters,
    byLink: {},
  },
  FilteredWorkouts: {
    // Has params but neither record nor byLink, so they come only from the code that navigates
    // here.
    screen: async () => (await import('./filters/FilteredWorkouts')).FilteredWorkouts,
  },
  WorkoutChallengeOverview: {
    screen: async () =>
      (await import('./groups/WorkoutChallengeOverview')).WorkoutChallengeOverview,
    record: 'workout',
    byLink: { workout: record },
  },
  WorkoutGroup: {
    screen: async () => (await import('./groups/WorkoutGroup')).WorkoutGroup,
    record: 'workoutGroup',
  },
  TabbedWorkoutGroup: {
    screen: async () => (await import('./groups/TabbedWorkoutGroup')).TabbedWorkoutGroup,
    record: 'workoutGroup',
  },
  OnDemandOverview: {
    screen: async () => (await import('./classes/OnDemandOverview')).OnDemandOverview,
    record: 'workout',
    byLink: { workout: record },
  },
  OnDemandCategory: {
    // Two params together make the record here, and a link may leave out either of them.
    screen: async () => (await import('./classes/OnDemandCategory')).OnDemandCategory,
    record: ['category', 'trainer'],
    byLink: { category: { optional: record }, trainer: { optional: record } },
  },
  VideoWorkoutScreen: {
    screen: async () => (await import('./classes/VideoWorkoutScreen')).VideoWorkoutScreen,
    record: 'workout',
    byLink: { workout: record },
  },
  WorkoutAddToCalendar: {
    // Only workoutId is the record. The name, picture and colour that travel with it are for
    // display.
    screen: async () => (await import('./planning/WorkoutAddToCalendar')).WorkoutAddToCalendar,
    record: 'workoutId',
  },
  CustomWorkoutScreen: {
    screen: async () => (await import('./intro-pages/CustomWorkoutScreen')).CustomWorkoutScreen,
  },
  ViewAllFavourites: {
    screen: async () => (await import('./lists/ViewAllFavourites')).ViewAllFavourites,
    byLink: {},
  },
  ContentCardWorkoutList: {
    // A link has to name the location, while the title may be absent.
    screen: async () => (await import('./lists/ContentCardWorkoutList')).ContentCardWorkoutList,
    record: 'location',
    byLink: { location: text, title: { optional: text } },
  },
  TrainersScreen: {
    screen: async () => (await import('./trainers/TrainersScreen')).TrainersScreen,
    byLink: {},
  },
  TrainerOverviewScreen: {
    screen: async () => (await import('./trainers/TrainerOverviewScreen')).TrainerOverviewScreen,
    record: 'trainer',
    byLink: { trainer: record },
  },
  SearchWorkouts: {
    // Without byLink, as the screen also needs the ids already planned on that date, and it reads
    // that list without a fallback.
    screen: async () => (await import('./planning/SearchWorkouts')).SearchWorkouts,
    record: 'date',
  },
};
