import { createWeightTrackerSession, quitWeightTrackerSession } from '../../api/weightTracker';
import { updateCircuitExLog } from '../../state/circuitInProgress';
import { findEntry, findLog } from '../../state/logEntry';
import { addNote, updateNote } from '../../state/loggedNotes';
import { addSet, removeSet, updateSetReps, updateSetWeight } from '../../state/loggedSets';
import { onCircuitCompleted } from '../../state/onCircuitCompleted';
import type { TrackedSet, WorkoutExercise } from '../../types';
import { circuitWorkoutComplete } from '../circuits';
import { finishWorkout } from '../completions';
import { remoteSyncWorkoutDataForExercise, saveOfflineSetsAndNotes } from '../exerciseLog';
import { type Diary, type Doing, logged } from './Diary';
import type { Phone } from './Phone';
import type { Random } from './random';
import type { Server } from './Server';

const slot = (id: number, exercise: number, exerciseIndex = 0): WorkoutExercise => ({
  id,
  exercise: { id: exercise, name: `Exercise ${exercise}`, exerciseIndex },
  exercise_group: 'WORKOUT',
  sets: [{ reps: 8, weight: 10 }, { reps: 8 }],
});

/** They share exercises, and one has the same exercise twice. */
const WORKOUTS: { id: number; slots: WorkoutExercise[] }[] = [
  { id: 2001, slots: [slot(1, 101), slot(2, 103)] },
  { id: 2002, slots: [slot(3, 101), slot(4, 101, 1)] },
  { id: 2101, slots: [slot(5, 106), slot(6, 201)] },
];
const CIRCUITS = 2101;

type Running = {
  workout: (typeof WORKOUTS)[number];
  doing: Doing;
  /** Started from a copy on the phone. */
  offline: boolean;
  sessionId?: string;
};

/** A member who trains: she does with the app what its screens let her do, and keeps a diary. */
export class Athlete {
  private running?: Running;

  constructor(
    private readonly world: { phone: Phone; server: Server; random: Random },
    private readonly diary: Diary,
    /** Her planner: entries that are not done yet, with their workouts. */
    private readonly plans: { id: number; workoutId: number }[],
  ) {}

  async start() {
    this.leave();
    const workout = this.world.random.pick(WORKOUTS);
    const offline = !this.world.server.isReachable;
    const doing: Doing = { workoutId: workout.id, exercises: new Map() };
    this.diary.doings.push(doing);
    const opening = createWeightTrackerSession({ workoutId: workout.id, workoutName: 'Test' });
    await this.world.server.settle();
    this.world.server.deliver();
    const sessionId = (await opening) ?? undefined;
    this.running = { workout, doing, offline, sessionId };
  }

  /** Without an end: the next workout comes another day. */
  leave() {
    if (!this.running) return;
    this.running = undefined;
    quitWeightTrackerSession();
    jest.setSystemTime(Date.now() + 20 * 3_600_000);
  }

  /** Changes what is logged of an exercise, and saves it. */
  log() {
    if (!this.running) return;
    const { workout, doing, offline, sessionId } = this.running;
    const { id, exercise, exercise_group, sets: planned } = this.world.random.pick(workout.slots);
    const place = {
      workoutId: workout.id,
      exerciseId: exercise.id,
      exerciseGroup: exercise_group,
      exerciseType: null,
      workoutExerciseId: id,
    };
    const entry = () => {
      const log = findLog(this.world.phone.store.getState().exercises.exercises, workout.id);
      return log && findEntry(log, place);
    };
    const sets = (): TrackedSet[] => (entry()?.sets.length ? entry()?.sets : planned) ?? [];

    this.edit({ ...place, sets: sets() }, entry()?.notes ?? []);
    const { notes = [] } = entry() ?? {};
    const record = {
      ...place,
      exerciseName: exercise.name,
      exerciseIndex: exercise.exerciseIndex,
      sets: sets(),
      notes,
      setsMeta: { created_at: Date.now() },
    };
    const { dispatch } = this.world.phone.store;
    if (offline) dispatch(saveOfflineSetsAndNotes(record));
    else dispatch(remoteSyncWorkoutDataForExercise({ ...record, sessionId }));
    doing.exercises.set(
      String(id),
      logged(exercise.id, exercise.exerciseIndex ?? 0, record.sets, notes[0]?.content),
    );
  }

  private edit(
    exercise: Parameters<typeof addSet>[0],
    notes: { tempId?: string; content: string }[],
  ) {
    const { dispatch } = this.world.phone.store;
    const { random } = this.world;
    const index = random.below(exercise.sets.length);
    const content = `Note ${random.below(1000)}`;
    const [note] = notes;
    switch (random.below(6)) {
      case 0:
        return dispatch(addSet(exercise));
      case 1:
        return dispatch(removeSet({ ...exercise, index }));
      case 2:
        return dispatch(updateSetReps({ ...exercise, index, reps: random.below(15) }));
      case 3:
        return dispatch(
          note?.tempId
            ? updateNote({ ...exercise, notes, tempId: note.tempId, note: { content } })
            : addNote({ ...exercise, notes, note: { content } }),
        );
      case 4:
        return undefined; // The same as last time.
      default:
        return dispatch(
          updateSetWeight({ ...exercise, index, weight: random.pick(['12,5', '20', '7.5', '']) }),
        );
    }
  }

  complete() {
    if (!this.running) return;
    const { workout, offline } = this.running;
    const isOffline = offline || !this.world.server.isReachable;
    this.running = undefined;
    if (workout.id === CIRCUITS) this.doCircuit(workout.slots, isOffline);

    const plan = this.plans.findIndex(({ workoutId }) => workoutId === workout.id);
    const [planned] = plan >= 0 && this.world.random.chance(0.5) ? this.plans.splice(plan, 1) : [];
    const today = new Date().toISOString().slice(0, 10);
    if (planned) this.diary.planned.set(planned.id, today);
    else this.diary.unplanned.push(workout.id);
    this.world.phone.store.dispatch(
      finishWorkout(
        {
          workoutId: workout.id,
          workoutName: 'Test',
          userWorkoutId: planned?.id,
          workoutExercises: workout.slots.map(({ exercise }) => exercise.id),
          endDate: new Date().toISOString(),
        },
        isOffline,
      ),
    );
  }

  private doCircuit(slots: WorkoutExercise[], isOffline: boolean) {
    const { dispatch } = this.world.phone.store;
    for (const one of slots) {
      const count = 1 + this.world.random.below(3);
      for (let round = 0; round < count; round++) {
        dispatch(updateCircuitExLog(one.exercise, one, 1));
      }
      this.diary.circuits.push([CIRCUITS, one.exercise.id, 'Circuit 1', count].join(' '));
    }
    const circuit = {
      group: 'Circuit 1',
      exerciseGroup: 'WORKOUT',
      groupingType: 'CIRCUIT',
      exercises: slots,
      repetitions: [slots] as [WorkoutExercise[]],
    };
    dispatch(onCircuitCompleted([circuit], () => {}, CIRCUITS, 60));
    dispatch(circuitWorkoutComplete(isOffline));
  }
}
