import {
  guideWorkoutHidden,
  guideWorkoutRecovered,
  updateWeeklyPlannerWorkout,
} from '@/planner/state/weeklyPlanner';
import {
  updateCompletedWorkout,
  userWorkoutCompleted,
  userWorkoutRestarted,
} from '@/workout/state/userWorkouts';
import type { UserWorkout } from '@/workout/types';
import type { Guide, GuideChallengeRegistration, UserGuide } from '../types';
import {
  guidesReducer,
  storeGuides,
  storeUserGuideChallenge,
  storeUserGuideChallengeWorkouts,
} from './guides';
import { userGuideLoaded, userGuideReducer } from './userGuide';

const start = { type: 'start' };

test('programs keep the order of the first answer, with what later ones tell', () => {
  const guide = (id: number, name: string) => ({ id, name }) as Guide;
  const first = guidesReducer(undefined, storeGuides([guide(2, 'old'), guide(3, 'C')]));
  const { guides } = guidesReducer(first, storeGuides([guide(1, 'A'), guide(2, 'B')]));
  expect(guides.map(({ name }) => name)).toEqual(['B', 'C', 'A']);
});

test('a workout of her challenge is done once; another registration asks for its own workouts', () => {
  const registration = { id: 1 } as GuideChallengeRegistration;
  const planned = (id: number) => ({ id, workout: { id }, completed: false });
  const [warmUp, later] = [
    { groupName: 'Week 1', data: [planned(1), planned(2)] },
    { groupName: 'Week 2', data: [planned(2)] },
  ];
  const joined = [
    storeUserGuideChallenge(registration),
    updateCompletedWorkout(2),
    storeUserGuideChallengeWorkouts([warmUp, later]),
    updateCompletedWorkout(2),
  ].reduce(guidesReducer, guidesReducer(undefined, start));
  expect(joined.userGuideChallengeWorkouts).toEqual([
    { groupName: 'Week 1', data: [planned(1), { ...planned(2), completed: true }] },
    later,
  ]);
  const again = guidesReducer(joined, storeUserGuideChallenge(registration));
  expect(again.userGuideChallengeWorkouts).toBeNull();
});

const week = { weekStartDate: '2024-01-01', weekEndDate: '2024-01-07' };
const planned: UserWorkout = { id: 7, workout: { id: 1 }, date: '2024-01-02' };

test.each([
  [
    'done',
    userWorkoutCompleted({ id: 7, completionDate: '2024-01-04' }),
    { completed: true, completed_at: '2024-01-04', date: '2024-01-04' },
  ],
  ['restarted', userWorkoutRestarted(7), { completed: false, completed_at: null }],
  ['hidden', guideWorkoutHidden({ ...week, id: 7 }), { hide_workout: true }],
  [
    'recovered',
    guideWorkoutRecovered({ ...planned, date: '2024-01-05' }, '2024-01-02'),
    { hide_workout: false, date: '2024-01-05' },
  ],
  [
    'moved',
    updateWeeklyPlannerWorkout({ ...week, id: 7, date: '2024-01-06', order: 3 }),
    { date: '2024-01-06' },
  ],
])('a workout of her program that is %s in the planner', (_what, action, changes) => {
  const other = { ...planned, id: 8 };
  const program = { id: 1, user_workouts: [other, planned] } as UserGuide;
  const state = userGuideReducer(undefined, userGuideLoaded(program));
  expect(userGuideReducer(state, action).userGuide?.user_workouts).toEqual([
    other,
    { ...planned, ...changes },
  ]);

  const without = userGuideReducer(undefined, userGuideLoaded(null));
  expect(userGuideReducer(without, action)).toBe(without);
});
