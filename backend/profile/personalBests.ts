/*
 * Defines personal bests, the exercises that can have one, the first data and the form in which
 * events show them. A best stores only the id of its exercise; shownBest looks the name up again
 * in enabledExercises.
 */
import { timeNow } from '../clock';
import { type ExerciseKey, exercises } from '../exercises/exercises';

/** The heaviest weight that a member has lifted in an exercise. */
export type PersonalBest = {
  member: number;
  exercise: number;
  weight: number;
  reps: number;
  unit: string;
  /**
   * ISO text, which the period check in events.ts parses.
   */
  at: string;
};

/**
 * The order here is the order in which the settings list them.
 */
const ENABLED: ExerciseKey[] = [
  'barbellSquat',
  'hipThrust',
  'romanianDeadlift',
  'sumoDeadlift',
  'gobletSquat',
  'splitSquat',
  'chestPress',
  'bentOverRow',
  'shoulderPress',
  'bicepsCurl',
];

export const enabledExercises = ENABLED.map((key) => {
  const { id, name, thumbnail } = exercises[key];
  return { exerciseId: id, exerciseName: name, exerciseImageUrl: thumbnail };
});

const MEMBER = 1204;
/**
 * In milliseconds, unlike the constant of the same name in progressItems.ts. The squat from 2 days
 * ago lies 172,800,000 before now.
 */
const DAY = 24 * 60 * 60 * 1000;

/** Of the first member: six, the latest two days ago. */
export const firstPersonalBests = (now = timeNow()): PersonalBest[] =>
  (
    [
      ['barbellSquat', 62, 5, 2],
      ['hipThrust', 90, 6, 6],
      ['romanianDeadlift', 55, 8, 13],
      ['chestPress', 16, 10, 20],
      ['shoulderPress', 12, 8, 41],
      ['bentOverRow', 30, 10, 75],
    ] as const
  ).map(([key, weight, reps, days]) => ({
    member: MEMBER,
    exercise: exercises[key].id,
    weight,
    reps,
    unit: 'kg',
    at: new Date(now - days * DAY).toISOString(),
  }));

/** A personal best as the events show it. */
export const shownBest = ({ member, exercise, weight, reps, unit, at }: PersonalBest) => ({
  userId: String(member),
  eventType: 'personal_best',
  eventDateTime: at,
  metadata: {
    exercise_id: exercise,
    exercise_name: enabledExercises.find(({ exerciseId }) => exerciseId === exercise)?.exerciseName,
    weight,
    reps,
    unit,
    workout_id: null,
    workout_name: null,
  },
});
