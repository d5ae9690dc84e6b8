/*
 * Connects a workout player to the store, timers, audio, tracking services and surrounding screen
 * through a single object of ports. The hook builds that object once and, after each commit, hands
 * over the newest host and context. Ports that depend on the screen look these up at the moment
 * they are called, so they can be held for as long as the player lives without going stale. Saving
 * an exercise adds the workout's facts to the record, then takes an offline or a remote path
 * depending on the host.
 */
import type { Store } from '@reduxjs/toolkit';
import { useLayoutEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { NavigationScreens } from '@/constants/routes';
import { lightHapticFeedback } from '@/platform/haptics';
import { messagingService } from '@/platform/messagingService';
import { Analytics } from '@/services/analytics/Analytics';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import type { ExerciseLogRecord } from '@/store/offlineData/exerciseLog';
import type { AppDispatch, RootState } from '@/store/store';
import type { SavedExercise } from '@/workout/api/weightTracker';
import { playWorkoutAudio } from '@/workout/audio/playWorkoutAudio';
import { clipPlayer, stopCurrentWorkoutAudio } from '@/workout/audio/workoutAudio';
import { openWorkoutComplete } from '@/workout/openWorkoutComplete';
import {
  remoteSyncWorkoutDataForExercise,
  saveOfflineSetsAndNotes,
} from '@/workout/sync/exerciseLog';
import { saveSnapshot, sessionOfWorkout } from '@/workout/sync/sessions';
import type { HostCallbacks, PlayerPorts, PlayerTracking } from './engine/PlayerPorts';
import type { HostProps } from './engine/PlayerState';
import { playerActions } from './engine/playerActions';
import { type StandardWorkout, useStandardWorkout } from './useStandardWorkout';

/** What the screen around the player does for it. The player finds the screens that follow by itself. */
export type PlayerHost = HostProps &
  Omit<HostCallbacks, 'openWorkoutComplete' | 'openDashboard' | 'close'> & {
    navigation: Navigation;
    /** Tells product analytics of an event, with the facts of the workout. */
    trackWorkoutEvents: PlayerTracking['product'];
  };

type Surroundings = { host: PlayerHost; context: StandardWorkout };
/**
 * `useStore` types `dispatch` for plain actions; the intersection adds the app's own dispatch
 * type, which the thunks below need.
 */
type AppStore = Store<RootState> & { dispatch: AppDispatch };

/** Joins the player to the app. The ports stay the same, and always reach the newest callbacks of the host. */
export function usePlayerPorts(host: PlayerHost, deck: PlayerPorts['deck']): PlayerPorts {
  const store = useStore<RootState>() as AppStore;
  const context = useStandardWorkout();
  // State keeps the first render's result, so the ports never change identity. For the same reason
  // a `deck` passed in a later render does not reach them.
  const [{ ports, follow }] = useState(() => joinPorts(store, deck, { host, context }));
  // Without a dependency list this runs after each commit, before the browser or device goes on to
  // passive effects. Assigning during render instead would let a render that is thrown away leave
  // its callbacks behind.
  useLayoutEffect(() => follow({ host, context }));
  return ports;
}

/**
 * `newest` lives in this closure, shared by the two results: `follow` writes it and the ports read
 * it through `around`.
 */
function joinPorts(store: AppStore, deck: PlayerPorts['deck'], first: Surroundings) {
  let newest = first;
  return {
    ports: createPorts(store, deck, () => newest),
    follow: (next: Surroundings) => {
      newest = next;
    },
  };
}

const createPorts = (
  store: AppStore,
  deck: PlayerPorts['deck'],
  around: () => Surroundings,
): PlayerPorts => ({
  time: {
    now: Date.now,
    // Returns the cancel function. Calling it after `run` has happened does nothing.
    after: (ms, run) => {
      const timer = setTimeout(run, ms);
      return () => clearTimeout(timer);
    },
    every,
  },
  store: {
    read: store.getState,
    subscribe: store.subscribe,
    actions: playerActions(store.dispatch),
  },
  deck,
  sound: {
    queue: (audio) => store.dispatch(playWorkoutAudio({ audio })),
    play: (clip) => clipPlayer.play(clip),
    stop: stopCurrentWorkoutAudio,
  },
  session: {
    // The workout's id and name go to the store first, as the snapshot is dispatched without
    // either. The caller gets the result of the second dispatch alone.
    save: (snapshot) => {
      const { id, name = '' } = around().host.workout;
      store.dispatch(sessionOfWorkout({ workoutId: id, workoutName: name }));
      return store.dispatch(saveSnapshot(JSON.stringify(snapshot)));
    },
  },
  log: { saveExercise: (record) => saveExercise(store, around(), record) },
  track: {
    // The lookup has to stay inside the arrow function. Passing `around().host.trackWorkoutEvents`
    // itself would tie the port to the first render's callback; the same holds for the host ports
    // below.
    product: (event, props) => around().host.trackWorkoutEvents(event, props),
    customer: (event, props) => around().context.trackStandardWorkoutEvent(event, props),
    message: (event, props = {}) => messagingService.logCustomEvent(event, props),
    // The choice goes by the presence of the key, not by its value, so a `set` of 0, false or an
    // empty string still sets the attribute.
    messageAttribute: (name, change) =>
      'set' in change
        ? messagingService.setAttribute(name, change.set)
        : messagingService.incrementAttribute(name, change.add),
    increment: Analytics.increment,
    error: Analytics.trackError,
  },
  feel: { impactLight: lightHapticFeedback },
  host: {
    getAllExercises: () => around().host.getAllExercises(),
    getAllExercisesIds: () => around().host.getAllExercisesIds(),
    getMusclesUsedMxpData: () => around().host.getMusclesUsedMxpData(),
    playExerciseAudio: (exercise) => around().host.playExerciseAudio(exercise),
    setSessionId: (id) => around().host.setSessionId(id),
    onRestPeriodChanged: (isRest) => around().host.onRestPeriodChanged(isRest),
    onMinimise: () => around().host.onMinimise(),
    onRestore: () => around().host.onRestore(),
    hide: () => around().host.hide(),
    quit: () => around().host.quit(),
    hideQuitWorkoutCard: () => around().host.hideQuitWorkoutCard(),
    swapExercise: (...choice) => around().host.swapExercise(...choice),
    leaveWorkout: () => around().host.leaveWorkout(),
    completeWorkoutOnQuit: (isOffline) => around().host.completeWorkoutOnQuit(isOffline),
    openWorkoutComplete: (finished) => {
      // The rest is named `host` again and hides nothing that is needed here. What the host knows
      // is spread after `finished` below, so for a key in both the host's value wins.
      const { navigation, workout, exerciseGroups, ...host } = around().host;
      const { offline, isPostGuideBenchmark, startDate, sessionId, userWorkout } = host;
      openWorkoutComplete(navigation, {
        ...finished,
        workout,
        exerciseGroups,
        offline,
        isPostGuideBenchmark,
        startDate,
        sessionId,
        userWorkout,
      });
    },
    openDashboard: () => around().host.navigation.navigate(NavigationScreens.DASHBOARD),
    close: () => around().host.navigation.pop(),
  },
});

/** The ticks stay in step with the start, however late one of them is. */
function every(ms: number, run: () => void) {
  // A fixed origin for the whole series. Measuring from the previous tick instead would add up the
  // delays.
  const start = Date.now();
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    // Waits for the next whole multiple of `ms` after the start. With `ms` 1000 and a tick that
    // comes 2030 ms after the start, the remainder is 30 and the wait 970, which lands on 3000.
    // Multiples missed during a long pause are skipped, not made up for.
    timer = setTimeout(tick, ms - ((Date.now() - start) % ms));
  };
  const tick = () => {
    // The next timer is set before `run`, so an error in `run` doesn't end the series, and a `run`
    // that cancels clears the timer that is already waiting.
    wait();
    run();
  };
  wait();
  return () => clearTimeout(timer);
}

/** Gives what the server has made of the log, if it has it. */
function saveExercise(
  store: AppStore,
  { host, context }: Surroundings,
  record: ExerciseLogRecord,
): Promise<SavedExercise | undefined> {
  // Facts of the record replace those of the context under the same key. The context may give
  // undefined, which spreads to nothing.
  const facts = { ...context.getPropsForStandardWorkoutEvent(), ...record.trackingData };
  const logged = {
    ...record,
    workoutId: host.workout.id,
    trackingData: TrackingServices.Mparticle.getTrackingDataWithSuperProperties(facts),
  };
  // Offline there is no answer to wait for, so the caller gets undefined at once.
  if (host.offline) {
    store.dispatch(saveOfflineSetsAndNotes(logged));
    return Promise.resolve(undefined);
  }
  // The thunk receives `resolve` as its callback, and the promise stays pending until that is
  // called.
  return new Promise((resolve) => {
    store.dispatch(remoteSyncWorkoutDataForExercise(logged, resolve));
  });
}
