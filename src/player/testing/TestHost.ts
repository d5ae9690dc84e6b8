import { configureStore } from '@reduxjs/toolkit';
import { updateAppState } from '@/store/general';
import { type ExerciseLogRecord, saveOfflineNotesAndSets } from '@/store/offlineData/exerciseLog';
import { rootReducer } from '@/store/rootReducer';
import type { AppDispatch, RootState } from '@/store/store';
import type { SavedExercise } from '@/workout/api/weightTracker';
import { adjustedSets } from '@/workout/rules/adjustedSets';
import { shouldDisplayGroupPreview } from '@/workout/rules/exerciseGroups';
import { getAllWorkoutExercises } from '@/workout/rules/getAllWorkoutExercises';
import { getExerciseOrAlternative } from '@/workout/rules/getExerciseOrAlternative';
import { storeActiveWorkout } from '@/workout/state/activeWorkout';
import type { WorkoutInProgressSnapshot } from '@/workout/state/loadWorkoutInProgress';
import { findLog } from '@/workout/state/logEntry';
import type { Workout, WorkoutExercise } from '@/workout/types';
import { createPlayer } from '../engine/createPlayer';
import type { Player } from '../engine/Player';
import type { FinishedWorkout, PlayerPorts, SnapPoint } from '../engine/PlayerPorts';
import type { HostProps } from '../engine/PlayerState';
import { playerActions } from '../engine/playerActions';
import { VirtualTime } from './VirtualTime';

type Told = { event: string; props?: Record<string, unknown> };

const aStore = (preloadedState?: Partial<RootState>) =>
  configureStore({
    reducer: rootReducer,
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
    preloadedState: preloadedState as RootState,
  });

/** The screen around a player, with the real store, a time of its own, and a deck that settles when it is told to. */
export class TestHost {
  readonly time = new VirtualTime();
  store = aStore();

  /** What happened, for tests to look at. */
  readonly heard: string[] = [];
  readonly told: Told[] = [];
  readonly logged: ExerciseLogRecord[] = [];
  readonly finished: FinishedWorkout[] = [];
  readonly left: string[] = [];
  snapshot?: WorkoutInProgressSnapshot;

  /** What the outside answers. */
  stretchRoutine?: Workout | null;
  saveExercise: (record: ExerciseLogRecord) => Promise<SavedExercise | undefined> = async () =>
    undefined;
  finishWorkout: PlayerPorts['store']['actions']['finishWorkout'] = async () => undefined;
  /** The deck waits for `settle` while it is held. */
  isDeckHeld = false;

  props: HostProps;
  player!: Player;
  private settled?: () => void;

  constructor(
    private readonly workout: Workout,
    wishes: Partial<HostProps> = {},
  ) {
    this.store.dispatch(storeActiveWorkout(workout));
    const exercises = this.exercises();
    const first = exercises.allExercises[0] as WorkoutExercise;
    this.props = {
      ...exercises,
      workout,
      workoutExercise: first,
      audioSlug: 'audio',
      startDate: new Date(this.time.port.now()).toISOString(),
      ...wishes,
    };
  }

  /** "Start Workout": with the preview of the first group, where it has one. */
  start() {
    const isPreviewed = shouldDisplayGroupPreview(this.props.workoutExercise);
    this.show({ showCountDown: !isPreviewed, displayWipPreview: isPreviewed });
  }

  /** A row of the overview is pressed. The groups that set the pace keep her in their order. */
  openExercise(workoutExercise: WorkoutExercise) {
    const { workoutStarted, activeExercise } = this.store.getState().workoutInProgress;
    const { id, grouping_type } = workoutExercise.workout_group ?? {};
    const isPaced = grouping_type === 'EMOM' || grouping_type === 'TABATA';
    if (isPaced && workoutStarted && activeExercise?.workout_group?.id === id) return;
    this.show({
      workoutExercise,
      showCountDown: false,
      displayWipPreview: false,
      showMinimizedRest: true,
      minimise: false,
    });
  }

  /** The app is gone, and comes back with what the device and the server have kept. */
  restart(snapshot = this.snapshot) {
    const { exercises, offlineData, circuitInProgress } = this.store.getState();
    // Nobody told the player that the app would end.
    const logged = this.logged.length;
    this.player.close();
    this.logged.length = logged;
    this.store = aStore({ exercises, offlineData, circuitInProgress });
    this.store.dispatch(storeActiveWorkout(this.workout));
    const { allExercises } = this.exercises();
    const workoutExercise =
      allExercises.find(({ id }) => id === snapshot?.currentWorkoutExerciseId) ?? allExercises[0];
    this.props = {
      ...this.props,
      workoutExercise: workoutExercise as WorkoutExercise,
      showCountDown: false,
      displayWipPreview: false,
      minimise: false,
      showQuitWorkoutCard: false,
    };
    this.player = createPlayer(this.ports, this.props);
    if (snapshot) this.player.resume(JSON.parse(JSON.stringify(snapshot)));
  }

  /** The app goes to the background, or comes back to the front. */
  setAppState(state: 'active' | 'background') {
    updateAppState(state, this.store.dispatch as AppDispatch);
  }

  settle() {
    const { settled } = this;
    this.settled = undefined;
    settled?.();
  }

  private show(change: Partial<HostProps>) {
    this.props = {
      ...this.props,
      ...change,
      reinitialiseInProgress: this.time.port.now() + Math.random(),
    };
    if (this.player) this.player.update(this.props);
    else this.player = createPlayer(this.ports, this.props);
  }

  private change(change: Partial<HostProps>) {
    this.props = { ...this.props, ...change };
    this.player?.update(this.props);
  }

  get allExercises() {
    return this.exercises().allExercises;
  }

  private exercises() {
    const { workouts, exercises } = this.store.getState();
    const { id } = this.workout;
    const exerciseOf = (slot: WorkoutExercise) =>
      getExerciseOrAlternative(slot, workouts.preferences, id);
    return getAllWorkoutExercises({}, workouts.activeWorkout, {}, (slot) =>
      adjustedSets(slot, exerciseOf(slot), findLog(exercises.exercises, id)),
    );
  }

  private readonly tell = (event: string, props?: Record<string, unknown>) => {
    this.told.push({ event, props });
  };

  readonly ports: PlayerPorts = {
    time: this.time.port,
    store: {
      read: (): RootState => this.store.getState(),
      subscribe: (onChange) => this.store.subscribe(onChange),
      actions: {
        ...playerActions(((action: never) => this.store.dispatch(action)) as AppDispatch),
        getWorkoutStretchRoutine: async () => this.stretchRoutine,
        finishWorkout: (...values) => this.finishWorkout(...values),
        circuitWorkoutComplete: async () => {},
      },
    },
    deck: {
      snapTo: (_point: SnapPoint, settled) => {
        this.settled = settled;
        if (!this.isDeckHeld) this.settle();
      },
    },
    sound: {
      queue: (clips) => void this.heard.push(...clips),
      play: async (clip) => {
        this.heard.push(clip);
        return 0;
      },
      stop: () => {},
    },
    session: {
      save: async (snapshot) => {
        this.snapshot = snapshot;
        return 'session';
      },
    },
    log: {
      saveExercise: async (record) => {
        this.logged.push(record);
        this.store.dispatch(saveOfflineNotesAndSets(record));
        return this.saveExercise(record);
      },
    },
    track: {
      product: this.tell,
      customer: this.tell,
      message: this.tell,
      messageAttribute: () => {},
      increment: () => {},
      error: this.tell,
    },
    feel: { impactLight: () => {} },
    host: {
      getAllExercises: () => this.exercises(),
      getAllExercisesIds: () => this.exercises().allExercises.map(({ exercise }) => exercise.id),
      getMusclesUsedMxpData: () => ({}),
      playExerciseAudio: ({ exercise }) => void this.heard.push(`exercise ${exercise.name}`),
      setSessionId: (sessionId) => this.change({ sessionId }),
      onRestPeriodChanged: () => {},
      onMinimise: () => {
        this.player.minimised();
        this.change({ minimise: true });
      },
      onRestore: () => {
        this.change({ minimise: false });
        this.player.restored();
      },
      hide: () => void this.left.push('hidden'),
      quit: () => this.change({ showQuitWorkoutCard: true }),
      hideQuitWorkoutCard: () => this.change({ showQuitWorkoutCard: false }),
      swapExercise: () => {},
      leaveWorkout: () => void this.left.push('left'),
      completeWorkoutOnQuit: () => void this.left.push('completed on quitting'),
      openWorkoutComplete: (finished) => void this.finished.push(finished),
      openDashboard: () => void this.left.push('dashboard'),
      close: () => void this.left.push('closed'),
    },
  };
}
