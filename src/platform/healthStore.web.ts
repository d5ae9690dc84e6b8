import { outsideCalls } from './outsideCalls';

const tell = outsideCalls('health store');
const allowed = new Set<string>();

/** A browser has no health store. This one allows what it is asked for, and keeps nothing. */
export const healthStore = {
  openApp: () => tell('openApp'),
  requestPermissions: async (_read: string[], write: string[]) => {
    for (const type of write) allowed.add(type);
    return true;
  },
  writePermission: async (type: string): Promise<number> => (allowed.has(type) ? 2 : 0),
  workouts: async (_type: number, _startDate: Date, _endDate: Date): Promise<object[]> => [],
  saveWorkout: async (type: number, startDate: Date, endDate: Date): Promise<object> => {
    tell('saveWorkout', type, startDate, endDate);
    return {};
  },
};
