import type { Challenge, CompetitionWorkoutEntry, SubChallenge } from '../types';
import { badgeProgress } from './badgeProgress';
import { competitionProgress, groupCompetitionWorkouts } from './competitionWorkouts';
import { getLockStateForWorkouts } from './getLockStateForWorkouts';
import { splitLabels } from './splitLabels';
import { paragraphsFor, standing } from './standing';
import { findSubChallenge, goalsOffered, trainersOffered } from './subChallenges';

const now = new Date('2025-03-10T06:00:00').getTime();

/** A workout as "A 9": its group, and its day in March. */
function row(text: string, more: Partial<CompetitionWorkoutEntry> = {}) {
  const [name = '', day = ''] = text.split(' ');
  return {
    id: Number(day),
    competition_challenge_workout_group: { name },
    competition_challenge_release_date: `2025-03-${day.padStart(2, '0')}`,
    userWorkout: { id: 100 + Number(day), workout: { id: Number(day) } },
    ...more,
  } satisfies CompetitionWorkoutEntry;
}

test.each([
  ['before anything is released, the first group is open', ['A 20', 'A 21', 'B 22'], [0, 0, 1]],
  ['a group opens with its first released workout', ['A 1', 'B 12', 'B 9', 'B 13'], [0, 1, 0, 0]],
  ['a workout is open from its very moment', ['A 1', 'B 10', 'C 11'], [0, 0, 1]],
])('%s', (_rule, rows, locked) => {
  const { workouts } = getLockStateForWorkouts(
    rows.map((text) => row(text)),
    '06:00:00',
    true,
    now,
  );
  expect(workouts.map((one) => Number(one.locked))).toEqual(locked);
});

test('without local time the server decides; an unreadable hour holds nothing back', () => {
  const rows = [row('A 1'), row('B 2', { locked: true }), row('C 3')];
  expect(getLockStateForWorkouts(rows, null, false, now).workouts.map((one) => one.locked)).toEqual(
    [false, true, false],
  );
  const later = [row('A 20'), row('B 21')];
  expect(getLockStateForWorkouts(later, 'noon', true, now).workouts[1]?.locked).toBe(false);
});

test('a benchmark is compared with the last one that was done', () => {
  const rows = [1, 2, 3].map((day) =>
    row(`A ${day}`, { is_benchmark: true, completed: day === 1 }),
  );
  const { workouts } = getLockStateForWorkouts(rows);
  expect(workouts.map((one) => one.compareBenchmarkForWorkout)).toEqual([undefined, 1, 1]);
});

test('the badge is filled up to the last finished workout; optional ones do not count', () => {
  const groups = groupCompetitionWorkouts([
    row('A 1', { completed: true }),
    row('B 2'),
    row('A 3', { completed: true }),
    row('B 4', { is_optional: true, completed: true }),
  ]);
  expect(groups.map(({ id, groupName, rowData }) => [id, groupName, rowData.length])).toEqual([
    [1, 'A', 2],
    [2, 'B', 2],
  ]);
  expect(competitionProgress(groups)).toEqual({ finalWorkoutId: 2, fillStep: 2 });
  expect(competitionProgress([])).toEqual({ finalWorkoutId: undefined, fillStep: 0 });
});

const at = (days: number) => new Date(now + days * 86_400_000).toISOString();
const challenge = (from: number, to: number, status: Challenge['status']) =>
  ({
    startDate: at(from),
    endDate: at(to),
    status,
    paragraphs: [
      { displayCondition: 'ALWAYS', paragraphText: 'always' },
      { displayCondition: 'CHALLENGE_COMPLETED', paragraphText: 'done' },
    ],
  }) as Challenge;

test.each([
  ['before the start', challenge(1, 9, null), { canJoin: true, isJoined: false }],
  ['joined and running', challenge(-1, 9, { isSubscribed: true }), { isJoined: true }],
  ['over', challenge(-9, -1, null), { canJoin: false }],
  ['over, and that she joined', challenge(-9, -1, { isSubscribed: true }), { isJoined: false }],
  ['running, and that she has quit', challenge(-1, 9, { hasQuit: true }), { canJoin: false }],
  ['to come, and that she has quit', challenge(1, 9, { hasQuit: true }), { canJoin: true }],
  ['running without her', challenge(-4, 9, null), { canJoin: true }],
  ['earned', challenge(-1, 9, { isSubscribed: true, isBadgeEarned: true }), { isJoined: false }],
])('a member in a challenge that is %s', (_when, shown, state) => {
  expect(standing(shown, now)).toMatchObject(state);
});

test('a text for those who are done waits for the badge', () => {
  expect(paragraphsFor(challenge(0, 1, null), false)).toHaveLength(1);
  expect(paragraphsFor(challenge(0, 1, null), true)).toHaveLength(2);
});

test('closed parts offer no trainer, but a trainer keeps all her goals', () => {
  const part = (id: number, trainer: number, title: string, registration_open: boolean) =>
    ({
      id,
      registration_open,
      trainers: [{ id: trainer, first_name: 'Ana', last_name: '', image_profile: '' }],
      goal: { id, title },
    }) satisfies SubChallenge;
  const parts = [part(1, 7, 'run', true), part(2, 7, 'Run', false), part(3, 8, 'Lift', false)];
  const [trainer] = trainersOffered(parts);
  expect(trainersOffered(parts)).toHaveLength(1);
  if (!trainer) return;
  expect(goalsOffered(parts, trainer).map(({ title }) => title)).toEqual(['Run', 'run']);
  expect(findSubChallenge(parts, trainer, { id: 2, title: 'Run' })?.id).toBe(2);
  expect(findSubChallenge(parts, trainer, { id: 3, title: 'Lift' })).toBeUndefined();
});

test('labels stand out of a text wherever they are', () => {
  expect(splitLabels('%{New}% for you: %{two words}%\nOn its own line')).toEqual([
    [
      { word: 'New', isLabel: true },
      { word: 'for', isLabel: false },
      { word: 'you:', isLabel: false },
      { word: 'two words', isLabel: true },
    ],
    [{ word: 'On its own line', isLabel: false }],
  ]);
  expect(splitLabels('No label\nat all')).toEqual([[{ word: 'No label\nat all', isLabel: false }]]);
});

test.each([
  ['two of three', { isProgression: true }, false, 3, 66],
  ['earned', { isProgression: true }, true, 3, 0],
  ['not earned step by step', {}, false, 3, 0],
  ['nothing required', { isProgression: true }, false, 0, 0],
])('a badge with %s', (_what, badge, isEarned, requiredTotal, percentage) => {
  const userData = { isEarned, progress: { current: 2, requiredTotal } };
  expect(badgeProgress({ id: 'a', title: 'A', ...badge, userData })).toBe(percentage);
});
