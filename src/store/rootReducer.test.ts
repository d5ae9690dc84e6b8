import { forumPostPinned } from '@/community/state/community';
import type { ForumPost } from '@/community/state/ForumPost';
import type { Guide, GuideChallengeRegistration, Trainer } from '@/programs/types';
import { LOGOUT } from './actionTypes';
import { onAppConnectivityChange, storeBranchLinkData } from './general';
import { completeOfflineSession } from './offlineData/savedSessions';
import { addWorkoutSearchHistory } from './offlineData/searchHistory';
import { purgeOfflineData, type RootState, rootReducer } from './rootReducer';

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

test('another member finds nothing of the one before, but the device and the catalogue as they were', () => {
  const { general, people, guides } = used;
  expect(rootReducer(used, purgeOfflineData())).toEqual({
    ...defaults,
    general,
    people,
    guides: { ...guides, userGuideChallenge: null },
  });
});

test('signing out clears the log and leaves what the next sign-in decides about', () => {
  const { exercises, offlineData, weeklyPlanner, community } = rootReducer(used, { type: LOGOUT });
  expect({ exercises, offlineData }).toEqual({
    exercises: defaults.exercises,
    offlineData: defaults.offlineData,
  });
  expect({ weeklyPlanner, community }).toEqual({
    weeklyPlanner: used.weeklyPlanner,
    community: used.community,
  });
});

test('an action that nobody answers leaves the very same state', () => {
  expect(rootReducer(used, { type: 'unknown' })).toBe(used);
});
