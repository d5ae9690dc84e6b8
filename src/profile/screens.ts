/*
 * Declares which parameters the profile screens take and how each route is loaded. The screens
 * come through dynamic imports, so a screen's module is loaded when its function is called and not
 * when this table is read. Their parameter types come through type imports, which vanish at build
 * time and load nothing. Beside the loader, an entry may describe the values for a link, say when
 * the screen is busy, or decide whether the swipe back works.
 */
import { STATS_INTERVAL } from '@/constants/enums';
import { hasHealthKit } from '@/helpers/canUseHealthKit';
import { flag } from '@/shell/links/linkValues';
import type { ScreensOf } from '@/shell/navigation/ScreenRoute';
import type { CalorieInformationParams } from './calories/CalorieInformationScreen';
import type { SelectDietParams } from './diet/SelectDietScreen';
import type { EditProgressPhotoParams } from './progress/EditProgressPhotoScreen';
import type { LogProgressParams } from './progress/LogProgressScreen';
import type { SavedWorkoutsParams } from './saved-workouts/SavedWorkoutsScreen';
import type { ShareStatsParams } from './stats/ShareStatsScreen';
import type { FullscreenWebViewParams } from './web-page/FullscreenWebViewScreen';

/**
 * Undefined marks a route that takes no parameters. The others use the type that the screen itself
 * exports, so a change there reaches callers through this map.
 */
export interface ProfileParamList {
  Profile: undefined;
  ProfileEdit: undefined;
  SavedWorkouts: SavedWorkoutsParams;
  CompletedWorkouts: undefined;
  MealsEaten: undefined;
  MyProgressPhotos: undefined;
  LogProgress: LogProgressParams;
  EditProgressPhoto: EditProgressPhotoParams;
  Collage: undefined;
  ShareStats: ShareStatsParams;
  PersonalBests: undefined;
  HealthKitSettings: undefined;
  CalorieInformation: CalorieInformationParams;
  NotificationSettings: undefined;
  SelectDiet: SelectDietParams;
  FullscreenWebView: FullscreenWebViewParams;
  Offline: undefined;
}

/**
 * Gives back the interval that strictly equals the value, or undefined for anything else, such as
 * a misspelt word. ShareStatsScreen falls back to Week when it gets no interval.
 */
const statsInterval = (value: unknown) =>
  Object.values(STATS_INTERVAL).find((interval) => interval === value);

/** A swipe can only go back to the screen below, not a way that the screen was given. */
const leadsBack = ({ customGoBack }: { customGoBack?: unknown }) => !customGoBack;

/**
 * Each function resolves to the named export and not to the module, so renaming a screen means
 * changing its entry too. The paths are literals because the bundler has to find them at build
 * time.
 */
export const profileScreens: ScreensOf<ProfileParamList> = {
  Profile: {
    screen: async () => (await import('./hub/ProfileScreen')).ProfileScreen,
    byLink: {},
  },
  ProfileEdit: {
    screen: async () => (await import('./edit/ProfileEditScreen')).ProfileEditScreen,
    byLink: {},
  },
  SavedWorkouts: {
    screen: async () => (await import('./saved-workouts/SavedWorkoutsScreen')).SavedWorkoutsScreen,
    byLink: {},
    // Follows the same parameter that makes SavedWorkoutsScreen leave to First. It may be absent,
    // hence the conversion to a boolean.
    isBusy: ({ fromMaintenanceMode }) => !!fromMaintenanceMode,
  },
  CompletedWorkouts: {
    screen: async () => (await import('./history/CompletedWorkoutsScreen')).CompletedWorkoutsScreen,
    byLink: {},
  },
  MealsEaten: {
    screen: async () => (await import('./history/MealsEatenScreen')).MealsEatenScreen,
    byLink: {},
  },
  MyProgressPhotos: {
    screen: async () => (await import('./progress/MyProgressPhotosScreen')).MyProgressPhotosScreen,
    byLink: {},
  },
  LogProgress: {
    // Has no byLink, and neither do EditProgressPhoto, FullscreenWebView and Offline: no link
    // values are described for these four.
    screen: async () => (await import('./progress/LogProgressScreen')).LogProgressScreen,
  },
  EditProgressPhoto: {
    screen: async () =>
      (await import('./progress/EditProgressPhotoScreen')).EditProgressPhotoScreen,
  },
  Collage: {
    screen: async () => (await import('./progress/CollageScreen')).CollageScreen,
    byLink: {},
  },
  ShareStats: {
    screen: async () => (await import('./stats/ShareStatsScreen')).ShareStatsScreen,
    byLink: { interval: { optional: statsInterval } },
  },
  PersonalBests: {
    screen: async () => (await import('./personal-bests/PersonalBests')).PersonalBests,
    byLink: {},
  },
  HealthKitSettings: {
    // The route exists on every device, but without HealthKit its byLink is undefined, as on the
    // routes that leave it out. An empty object is different: it describes a link without values.
    // The choice is made once, when this table is built.
    screen: async () => (await import('./health/HealthKitSettingsScreen')).HealthKitSettingsScreen,
    byLink: hasHealthKit ? {} : undefined,
  },
  CalorieInformation: {
    screen: async () =>
      (await import('./calories/CalorieInformationScreen')).CalorieInformationScreen,
    byLink: { fromProfile: { optional: flag } },
    gestureEnabled: leadsBack,
  },
  NotificationSettings: {
    screen: async () =>
      (await import('./notifications/NotificationSettingsScreen')).NotificationSettingsScreen,
    byLink: {},
  },
  SelectDiet: {
    screen: async () => (await import('./diet/SelectDietScreen')).SelectDietScreen,
    byLink: { fromProfile: { optional: flag } },
    gestureEnabled: leadsBack,
  },
  FullscreenWebView: {
    screen: async () =>
      (await import('./web-page/FullscreenWebViewScreen')).FullscreenWebViewScreen,
  },
  Offline: {
    screen: async () => (await import('./offline/OfflineScreen')).OfflineScreen,
  },
};
