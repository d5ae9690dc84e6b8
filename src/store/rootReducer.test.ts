import { addWorkoutSearchHistory } from '@/catalogue/state/searchHistory';
import { forumPostPinned } from '@/community/state/community';
import type { ForumPost } from '@/community/state/ForumPost';
import type { Guide, GuideChallengeRegistration, Trainer } from '@/programs/types';
import { LOGOUT } from './actionTypes';
import { onAppConnectivityChange, storeBranchLinkData } from './general';
import { completeOfflineSession, unsentCompletions } from './offlineData/savedSessions';
import { purgeOfflineData } from './purgeOfflineData';
import { type RootState, rootReducer } from './rootReducer';

const defaults = rootReducer(undefined, { type: 'start' });

const used = [
  onAppConnectivityChange(false),
  storeBranchLinkData({ screen: 'Planner' }),
  forumPostPinned({ id: 1 } as ForumPost),
  addWorkoutSearchHistory('legs'),
  completeOfflineSession({ workoutId: 7 }),
].reduce<RootState>(rootReducer, {
  ...defaults,
  exercises: { ...defaults.exercises, exercises: { 7: [{ completed: false, exercises: [] }] } },
  weeklyPlanner: { ...defaults.weeklyPlanner, currentWeek: '2025-03-03#2025-03-09' },
  people: { trainers: [{ id: 1 } as Trainer] },
  guides: {
    ...defaults.guides,
    guides: [{ id: 1 } as Guide],
    userGuideChallenge: { id: 2 } as GuideChallengeRegistration,
  },
});

const ofDevice = { ...defaults, general: { ...defaults.general, isConnected: false } };

test('another member finds nothing of the one before, only what the device reports', () => {
  expect(rootReducer(used, purgeOfflineData())).toEqual(ofDevice);
});

test('after a log-out only what the server lacks waits for the same member', () => {
  const { offlineData, ...others } = rootReducer(used, { type: LOGOUT });
  expect({ ...others, offlineData: defaults.offlineData }).toEqual(ofDevice);
  expect(offlineData.exploreSearchData).toEqual([]);
  expect(unsentCompletions(offlineData.savedSessions)).toMatchObject([{ id: 7 }]);
});

test('an action that nobody answers leaves the very same state', () => {
  expect(rootReducer(used, { type: 'unknown' })).toBe(used);
});
