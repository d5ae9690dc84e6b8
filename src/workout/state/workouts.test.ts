import { createStore } from '@/store/store';
import { getAlternativeExercise } from '../rules/getAlternativeExercise';
import { aSlot } from '../testing/aSlot';
import type { Exercise, WorkoutExercise } from '../types';
import {
  setStretchOrFinisherChosen,
  storeActiveWorkout,
  storeStretchRoutine,
} from './activeWorkout';
import { storeChallenges } from './challenges';
import {
  type AlternativeChoice,
  setAlternativeExercises,
  storeExercise,
  storeSelectedAlternative,
} from './exerciseSwaps';
import { storeLiveWorkoutCategories } from './liveWorkouts';
import { addFavourite, removeFavourite, storeFavourites } from './userWorkouts';
import { clearWorkoutInProgress } from './workoutInProgress';
import { storeOtherWorkouts, storeSingleWorkout } from './workoutLists';
import { completeWorkout, restartWorkout } from './workoutLogs';
import { storeAudioCue } from './workouts';

function start() {
  const { store } = createStore();
  const active = () => store.getState().workouts.activeWorkout;
  const groups = () => active().grouped.map((group) => group.map(({ id }) => id));
  return { ...store, active, groups };
}

const inGroup = (id: number, name?: string, fields?: Partial<WorkoutExercise>) =>
  aSlot({ id, workout_group: name ? { name } : null, ...fields });

const derud = { id: 3, first_name: 'Derud', last_name: '' };
const recorded = (id: number, trainer = derud.id): Exercise => ({
  id,
  thumbnail: 'anyone.webp',
  exercise_assets: [{ trainer: { id: trainer }, thumbnail: 'derud.webp' }],
});

test('exercises come in groups, in the order in which the groups are first met', () => {
  const app = start();
  const names = ['Warm Up', 'Workout', undefined, 'Warm Up', 'Finisher', undefined];
  const exercises = names.map((name, i) => inGroup(i, name));
  app.dispatch(storeActiveWorkout({ id: 7, exercises }));
  expect(app.groups()).toEqual([[0, 3], [1], [2, 5], [4]]);
  app.dispatch(storeActiveWorkout({ id: 8 }));
  expect(app.active()).toEqual({ raw: { id: 8 }, grouped: [] });
});

test('the trainer of a workout shows its exercises, and only what she has recorded is offered', () => {
  const app = start();
  const exercise = { ...recorded(1), alternative_exercises: [recorded(2), recorded(3, 99)] };
  const exercises = [aSlot({ exercise, alternative_exercise: { id: 4, completed: true } })];
  const shown = () => app.active().grouped[0]?.[0];

  app.dispatch(storeActiveWorkout({ id: 7, trainer: derud, exercises }));
  expect(shown()).toMatchObject({
    exercise: {
      thumbnail: 'derud.webp',
      alternative_exercises: [{ id: 2, thumbnail: 'derud.webp' }],
    },
    alternative_exercise: { completed: false },
  });
  expect(app.active().raw?.exercises).toEqual([shown()]);

  app.dispatch(storeActiveWorkout({ id: 7, exercises }));
  expect(shown()?.exercise).toEqual({ ...exercise, completed: false });
});

test('a stretch routine takes the place of the finisher', () => {
  const app = start();
  const finisher = { exercise_group: 'FINISHER' };
  const exercises = [inGroup(1, 'Workout'), inGroup(2, 'Finisher', finisher)];
  const stretches = [3, 1, 2].map((order) =>
    inGroup(10 + order, 'Stretch', { order, exercise: recorded(1) }),
  );
  app.dispatch(storeStretchRoutine({ id: 9, exercises: stretches }));
  expect(app.active().raw).toBeNull();

  app.dispatch(storeActiveWorkout({ id: 7, trainer: derud, exercises }));
  app.dispatch(storeStretchRoutine({ id: 9, exercises: stretches }));
  app.dispatch(setStretchOrFinisherChosen(true));
  expect(app.groups()).toEqual([[1], [11, 12, 13]]);
  expect(app.active().raw?.exercises?.map(({ id }) => id)).toEqual([1, 13, 11, 12]);
  expect(app.active().grouped[1]?.[0]).toMatchObject({
    exercise_group: 'STRETCH_AND_RECOVER',
    exercise: { thumbnail: 'derud.webp' },
  });

  app.dispatch(clearWorkoutInProgress());
  expect(app.active()).toEqual({ raw: null, grouped: [] });
});

test('the exercise that was chosen last stays, however late the records of others come', () => {
  const app = start();
  const slot = inGroup(70, 'Workout', { exercise: { id: 12 } });
  const place = { workout_id: 7, workoutExerciseId: 70, exerciseGroup: 'WORKOUT' };
  const shown = () => {
    const { preferences } = app.getState().workouts;
    return getAlternativeExercise(slot, preferences, 7, 70, 'WORKOUT');
  };
  const choose = (id: number, fields?: Partial<AlternativeChoice>) =>
    app.dispatch(
      storeSelectedAlternative({
        ...place,
        primaryExerciseId: 12,
        alternativeExerciseId: id,
        alternativeExercise: recorded(id),
        ...fields,
      }),
    );
  const load = (id: number) =>
    app.dispatch(
      storeExercise({ ...place, newExerciseID: id, data: { ...recorded(id), name: 'Full' } }),
    );

  app.dispatch(storeActiveWorkout({ id: 7, trainer: derud }));
  choose(40);
  choose(41);
  choose(42, { exerciseGroup: 'WARM_UP' });
  load(40);
  expect(shown()).toMatchObject({ id: 41, loadingAlternativeExercises: true });
  load(41);
  const full = {
    id: 41,
    name: 'Full',
    thumbnail: 'derud.webp',
    loadingAlternativeExercises: false,
  };
  expect(shown()).toMatchObject(full);

  const saved = app.getState().workouts.preferences[7];
  app.dispatch(setAlternativeExercises(7, undefined));
  load(41);
  expect(shown()).toBeUndefined();
  app.dispatch(setAlternativeExercises(7, saved));
  expect(shown()).toMatchObject(full);
});

test('a favourite is marked wherever it is shown, and nothing else', () => {
  const app = start();
  const [legs, arms, core] = [{ id: 1 }, { id: 2 }, { id: 3 }] as const;
  const ids = () => app.getState().userWorkouts.favourites.map(({ id }) => id);
  app.dispatch(storeActiveWorkout(legs));
  app.dispatch(storeFavourites([arms]));

  app.dispatch(addFavourite({ workout: core }));
  expect(app.active().raw?.favourite).toBeUndefined();
  app.dispatch(addFavourite({ workout: legs }));
  app.dispatch(addFavourite({ workout: { ...arms, name: 'Arms' } }));
  expect(ids()).toEqual([1, 3, 2]);
  expect(app.active().raw?.favourite).toBe(true);

  app.dispatch(removeFavourite({ workout: arms }));
  expect(app.active().raw?.favourite).toBe(true);
  app.dispatch(removeFavourite({ workout: legs }));
  expect(ids()).toEqual([3]);
  expect(app.active().raw?.favourite).toBe(false);
});

test('a workout that starts again is open wherever it is listed', () => {
  const app = start();
  const completed = { id: 7, completed: true };
  app.dispatch(storeSingleWorkout(7, completed));
  app.dispatch(storeSingleWorkout(8, { id: 8, completed: true }));
  app.dispatch(storeChallenges([{ id: 7 }, { id: 8 }]));
  app.dispatch(completeWorkout({ workoutId: 7 }));
  app.dispatch(storeChallenges([{ id: 8, completed: true }]));
  expect(app.getState().challenges.challenges).toEqual([completed, { id: 8, completed: true }]);

  app.dispatch(restartWorkout({ workoutId: 7 }));
  const open = [
    { id: 7, completed: false },
    { id: 8, completed: true },
  ];
  expect(app.getState().challenges.challenges).toEqual(open);
  expect(app.getState().workouts.workoutsData).toEqual(open);
});

test('the same sounds play again; stretches stand among the other workouts', () => {
  const app = start();
  const cue = () => app.getState().workouts.audioWorkout;
  app.dispatch(storeAudioCue(['rest']));
  const { id } = cue();
  app.dispatch(storeAudioCue(['rest']));
  expect(cue()).toMatchObject({ data: ['rest'] });
  expect(cue().id).not.toBe(id);

  const stretches = [{ id: 1, featured: true }, { id: 2 }];
  app.dispatch(storeOtherWorkouts([{ id: 5, name: 'Stretch & Recover', children: stretches }]));
  expect(app.getState().workouts.featuredStretchAndRecover).toEqual([stretches[0]]);
});

test('categories of classes are sorted by name, capitals first', () => {
  const app = start();
  app.dispatch(storeLiveWorkoutCategories(['Yoga', 'barre', 'Pilates'].map((name) => ({ name }))));
  const names = app.getState().liveWorkouts.categories.map(({ name }) => name);
  expect(names).toEqual(['Pilates', 'Yoga', 'barre']);
});
