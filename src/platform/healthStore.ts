import type { SampleTypeIdentifierWriteable } from '@kingstinct/react-native-healthkit';
import { Linking } from 'react-native';

// Loaded at the first call: most members never use it, and Android has none.
const load = () =>
  require('@kingstinct/react-native-healthkit') as typeof import('@kingstinct/react-native-healthkit');

type DataType = SampleTypeIdentifierWriteable;

/** Apple Health. Only iPhones have it. */
export const healthStore = {
  /** Shows the Health app, where she can change what this one may do. */
  openApp: () => {
    Linking.openURL('x-apple-health://').catch(() => {});
  },
  requestPermissions: async (read: string[], write: string[]) =>
    load().requestAuthorization({ toRead: read as DataType[], toShare: write as DataType[] }),
  /** 0 never asked, 1 refused, 2 allowed. */
  writePermission: async (type: string): Promise<number> =>
    load().authorizationStatusFor(type as DataType),
  workouts: async (type: number, startDate: Date, endDate: Date): Promise<object[]> => {
    const filter = { workoutActivityType: type, date: { startDate, endDate } };
    const workouts = await load().queryWorkoutSamples({ filter, limit: 0 });
    return workouts.map((workout) => workout.toJSON());
  },
  saveWorkout: async (type: number, startDate: Date, endDate: Date): Promise<object> => {
    const workout = await load().saveWorkoutSample(type, [], startDate, endDate);
    return workout.toJSON();
  },
};
