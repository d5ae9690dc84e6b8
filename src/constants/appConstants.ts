import { isAndroid, isIos } from '@/platform/os';
import { startWindow } from '@/platform/window';
import { APP_TITLE } from './appTitle';
import { settings } from './settings';

export { isAndroid, isIos };

export const DeviceHeight = Math.max(startWindow.width, startWindow.height);
export const DeviceWidth = Math.min(startWindow.width, startWindow.height);

export const CUSTOM_UNIT = 'Custom';
export const NUMBER_OF_ITEMS = 'Items';
export const NONE = 'NONE';

/** Between these parts of the header's height the workout overview's header folds. */
export const OVERVIEW_SCROLL_MIN_THRESHOLD = 0.3;
export const OVERVIEW_SCROLL_MAX_THRESHOLD = 0.85;

export const RATE_APP_OPTIONS = {
  AppleAppID: settings.APPLE_APP_ID,
  GooglePackageName: settings.GOOGLE_PACKAGE_NAME,
  preferredAndroidMarket: 'google',
  preferInApp: true,
  openAppStoreIfInAppFails: false,
  fallbackPlatformURL: settings.WEBSITE_URL,
} as const;

/** The health store's own names. */
const WORKOUT_DATA_TYPE = 'HKWorkoutTypeIdentifier';
const CROSS_TRAINING = 11;

export const Constants = {
  appTitle: APP_TITLE,
  joinAppCommunity: 'Join the Rivazuru community',

  /** Switches for trying things out. Off in every build. */
  simulate: {
    KEEP_RESUMABLE_WORKOUTS: false,
    FORCE_5_SECOND_CIRCUITS: false,
    FORCE_START_WORKOUT_BUTTON: false,
  },

  // Characters
  descriptionLimit: { LONG: 370 },
  workoutDescriptionTextLimit: 200,
  collapsableTextLimit: 150,

  timeoutToShowUserOfflineModal: 5000,
  emomExerciseTime: 60,

  userProgramBannerTopThemeHeight: 12,
  actionSheetHeight: 300,
  progressRotation: 360,
  totalOnboardingScreens: 8,

  recipes: 'Recipes',
  ingredients: 'Ingredients',

  tbspToMl: 15,
  tspToMl: 5,
  mlToFlOz: 0.034,
  flOzToMl: 29.574,
  flOzText: 'fl oz',
  ounceToGram: 28.3495,
  gramToOunce: 0.035,
  ozText: 'oz',
  cupToTbsp: 16,
  qmarkMeasureUnits: ['GRAMS', 'ML'],
  qmarkSupportedUnits: ['Items', 'TBSP', 'TSP', 'Custom', 'CUPS'],
  orphanUnits: ['OUNCES', 'FL_OUNCES'],
  measurementSystem: { METRIC: 'Metric (kg, ml)', IMPERIAL: 'Imperial (lb, fl.oz)' },

  weekDays: {
    MON: 'Mon',
    TUE: 'Tue',
    WED: 'Wed',
    THU: 'Thu',
    FRI: 'Fri',
    SAT: 'Sat',
    SUN: 'Sun',
  },

  appleHealthKitOptions: {
    miscRead: WORKOUT_DATA_TYPE,
    miscWrite: '',
    features: {
      WORKOUTS: {
        read: '',
        write: WORKOUT_DATA_TYPE,
        title: 'Share Active Minutes',
        subtitle:
          'In order to export workout times, You will need to enable Healthkit in settings.',
      },
    },
  },
  iOSHealthPermit: { AUTHORIZED: 2, DENIED: 1, UNDETERMINED: 0 },
  iosWorkoutType: CROSS_TRAINING,
} as const;
