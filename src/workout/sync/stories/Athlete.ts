import { dayText } from '@/helpers/dates';
import { storeProfileData } from '@/store/offlineData/profileData';
import { restartUserWorkout } from '../../api/plannedWorkouts';
import { weightUnitForServer } from '../../rules/weightUnits';
import { updateCircuitExLog } from '../../state/circuitInProgress';
import {
  loadWorkoutInProgress,
  type WorkoutInProgressSnapshot,
} from '../../state/loadWorkoutInProgress';
import { findEntry, findLog } from '../../state/logEntry';
import { addNote, updateNote } from '../../state/loggedNotes';
import { addSet, removeSet, updateSetReps, updateSetWeight } from '../../state/loggedSets';
import { onCircuitCompleted } from '../../state/onCircuitCompleted';
import { selectWeightUnit } from '../../state/weightUnit';
import {
  clearWorkoutInProgress,
  resumeWorkoutInProgress,
  workoutStarted,
} from '../../state/workoutInProgress';
import type { ExerciseGroup, TrackedSet, WorkoutExercise } from '../../types';
import { circuitWorkoutComplete } from '../circuits';
import { finishWorkout } from '../completions';
import { remoteSyncWorkoutDataForExercise, saveOfflineSetsAndNotes } from '../exerciseLog';
import { quitWorkoutSession, saveSnapshot, startWorkoutSession } from '../sessions';
import { pass } from './clock';
import { type Diary, type Doing, logged } from './Diary';
import type { Person, Phone } from './Phone';
import type { Random } from './random';
import type { Server } from './Server';

const slot = (id: number, exercise: number, exerciseIndex = 0, group = 'WORKOUT') => ({
  id,
  exercise: { id: exercise, name: `Exercise ${exercise}`, exerciseIndex },
  exercise_group: group,
  sets: [{ reps: 8, weight: 10 }, { reps: 8 }],
});

/** They share exercises, and one has the same exercise twice. */
const WORKOUTS: { id: number; slots: WorkoutExercise[] }[] = [
  { id: 2001, slots: [slot(1, 101), slot(2, 103)] },
  { id: 2002, slots: [slot(3, 101), slot(4, 101, 1)] },
  { id: 2101, slots: [slot(5, 106, 0, 'CIRCUIT_ONE'), slot(6, 201, 0, 'CIRCUIT_TWO')] },
];
const CIRCUITS = 2101;

type Running = {
  workout: (typeof WORKOUTS)[number];
  doing: Doing;
  /** Started from a copy on the phone. */
  isOffline: boolean;
  sessionId: string;
  /** The server has a snapshot, with which she can go on after the end of the app. */
  isKept: boolean;
};
type Snapshot = WorkoutInProgressSnapshot & { sessionId: string; doing: number };

/** A member who trains: she does with the app what its screens let her do, and keeps a diary. */
export class Athlete {
  private running?: Running;
  /** What she did when the app ended. */
  private interrupted?: Running;

  constructor(
    private readonly world: { phone: Phone; server: Server; random: Random },
    private readonly person: Person,
    private readonly diary: Diary,
    /** Her planner: entries that are not done yet, with their workouts. */
    private readonly plans: { id: number; workoutId: number }[],
  ) {}

  /** The one that the server should hold open. */
  get openSession() {
    return (this.running ?? this.interrupted)?.sessionId;
  }

  private get dispatch() {
    return this.world.phone.store.dispatch;
  }

  start() {
    this.leave();
    const { random, server } = this.world;
    const workout = random.pick(WORKOUTS);
    const doing: Doing = { workoutId: workout.id, exercises: new Map(), circuits: [] };
    this.diary.doings.push(doing);
    const workoutId = workout.id;
    const sessionId = this.dispatch(startWorkoutSession({ workoutId, workoutName: 'Test' }));
    this.dispatch(workoutStarted({ value: true }));
    const isOffline = !server.isReachable || random.chance(0.1);
    this.running = { workout, doing, isOffline, sessionId, isKept: false };
    this.interrupted = undefined;
  }

  /** Without an end. */
  leave() {
    if (!this.running) return;
    this.running = undefined;
    this.dispatch(clearWorkoutInProgress());
    this.dispatch(quitWorkoutSession());
  }

  /** Changes what is logged of an exercise, and saves it. */
  log() {
    if (!this.running) return this.start();
    const { workout, doing, isOffline, sessionId } = this.running;
    const { id, exercise, exercise_group, sets: planned } = this.world.random.pick(workout.slots);
    const place = {
      workoutId: workout.id,
      exerciseId: exercise.id,
      exerciseGroup: exercise_group,
      exerciseType: null,
      workoutExerciseId: id,
    };
    const state = () => this.world.phone.store.getState();
    const entry = () => {
      const log = findLog(state().exercises.exercises, workout.id);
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
    if (isOffline) this.dispatch(saveOfflineSetsAndNotes(record));
    else this.dispatch(remoteSyncWorkoutDataForExercise({ ...record, sessionId }));
    const unitOf = ({ metric }: TrackedSet) =>
      weightUnitForServer(metric ?? selectWeightUnit(state()));
    doing.exercises.set(
      String(id),
      logged(exercise.id, exercise.exerciseIndex ?? 0, record.sets, unitOf, notes[0]?.content),
    );
    this.keep();
  }

  private edit(
    exercise: Parameters<typeof addSet>[0],
    notes: { tempId?: string; content: string }[],
  ) {
    const { dispatch } = this;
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

  /** Does the next circuit, if the workout has one. */
  doCircuit() {
    const { workout, doing } = this.running ?? {};
    const one = workout?.slots[doing?.circuits.length ?? 0];
    if (workout?.id !== CIRCUITS || !doing || !one) return;
    const rounds = 1 + this.world.random.below(3);
    for (let round = 0; round < rounds; round++) {
      this.dispatch(updateCircuitExLog(one.exercise, one, 1));
    }
    const names = ['Circuit 1', 'Circuit 2'];
    const circuits = workout.slots.map(
      (exercise, place): ExerciseGroup => ({
        group: names[place],
        exerciseGroup: exercise.exercise_group,
        groupingType: 'CIRCUIT',
        exercises: [exercise],
        repetitions: [[exercise]],
      }),
    );
    this.dispatch(onCircuitCompleted(circuits, () => {}, CIRCUITS, 60));
    const name = names[doing.circuits.length];
    doing.circuits.push([CIRCUITS, one.exercise.id, name, rounds].join(' '));
    this.keep();
  }

  /** Saves how far she is, as the player does after each step. */
  private keep() {
    const { running } = this;
    if (!running || running.isOffline) return;
    const doing = this.diary.doings.indexOf(running.doing);
    const { workoutInProgress } = this.world.phone.store.getState();
    const snapshot = { ...workoutInProgress, workout: { id: running.workout.id }, doing };
    this.dispatch(saveSnapshot(JSON.stringify(snapshot))).then((sessionId) => {
      if (sessionId) running.isKept = true;
    });
  }

  complete() {
    if (!this.running) return;
    const { random, server } = this.world;
    const { workout, doing, isOffline: isSavedCopy } = this.running;
    const isOffline = isSavedCopy || !server.isReachable;
    this.running = undefined;
    const isPlanned = random.chance(0.5);
    const plan = this.plans.findIndex(({ workoutId }) => isPlanned && workoutId === workout.id);
    const [planned] = plan >= 0 ? this.plans.splice(plan, 1) : [];
    if (planned) this.diary.planned.set(planned.id, dayText(Date.now()));
    else this.diary.unplanned.push(workout.id);
    this.dispatch(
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
    if (workout.id === CIRCUITS) {
      this.diary.circuits.push(...doing.circuits);
      this.dispatch(circuitWorkoutComplete(isOffline));
    }
    this.dispatch(clearWorkoutInProgress());
  }

  /** Finds that a planned workout is not done after all. */
  async restartPlanned() {
    const { random, server } = this.world;
    const id = random.pick([...this.diary.planned.keys(), 0]);
    if (!id || !server.isReachable) return;
    await server.settle();
    const { fateOf } = server;
    server.fateOf = () => 'answered';
    await this.dispatch(restartUserWorkout(id));
    server.fateOf = fateOf;
    this.diary.planned.delete(id);
  }

  async changeUnits() {
    const { phone, random, server } = this.world;
    const profile = { default_metric_unit: random.pick(['IMPERIAL', 'METRIC'] as const) };
    await server.changeProfile(this.person.email, profile);
    const { profileData } = phone.store.getState().offlineData;
    this.dispatch(storeProfileData({ ...profileData, ...profile } as never));
  }

  /** The app has ended under her hands. */
  wasInterrupted() {
    this.interrupted = this.running ?? this.interrupted;
    this.running = undefined;
  }

  /** The dashboard asks her whether she wants to go on with the workout that was interrupted. */
  async openDashboard() {
    const { random, server } = this.world;
    if (this.running || !server.isReachable) return;
    const { interrupted } = this;
    const loading = loadWorkoutInProgress() as Promise<Snapshot | null | undefined>;
    let isLoading = true;
    loading.finally(() => {
      isLoading = false;
    });
    while (isLoading) {
      await server.settle();
      server.deliver();
      await pass(1000);
    }
    const snapshot = await loading;
    if (!snapshot) {
      const isLost = interrupted?.isKept && !server.isInTrouble;
      if (isLost) this.diary.faults.push('She cannot go on with the workout that was interrupted');
      return;
    }
    if (!interrupted || this.diary.doings[snapshot.doing] !== interrupted.doing) {
      this.diary.faults.push('She can go on with a workout that is over');
      return;
    }
    this.interrupted = undefined;
    if (random.chance(0.3)) {
      this.dispatch(quitWorkoutSession());
      this.dispatch(clearWorkoutInProgress());
      return;
    }
    this.dispatch(workoutStarted({ value: true }));
    this.dispatch(resumeWorkoutInProgress(snapshot));
    this.running = { ...interrupted, sessionId: snapshot.sessionId };
  }
}
