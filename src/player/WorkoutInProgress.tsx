import {
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useStore } from 'react-redux';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { DeviceHeight } from '@/constants/appConstants';
import { errorReports } from '@/platform/errorReports';
import { keepAwake } from '@/platform/keepAwake';
import { useViewChange } from '@/platform/useViewChange';
import type { RootState } from '@/store/store';
import type { WorkoutInProgressSnapshot } from '@/workout/state/loadWorkoutInProgress';
import type { WorkoutExercise } from '@/workout/types';
import { Deck } from './deck/Deck';
import { DeckBanner } from './deck/DeckBanner';
import { MinimisedPanel } from './deck/MinimisedPanel';
import { type DeckMotion, STANDARD_EASING, useDeckMotion } from './deck/useDeckMotion';
import { createPlayer } from './engine/createPlayer';
import type { Player } from './engine/Player';
import type { PlayerPorts } from './engine/PlayerPorts';
import { GroupCompleteOverlay } from './overlays/GroupCompleteOverlay';
import { PlayerContext } from './usePlayer';
import { type PlayerHost, usePlayerPorts } from './usePlayerPorts';

/** What the screen around the player can ask of it. */
export type WorkoutInProgressHandle = {
  /** Slides the player down or up, and then calls back. */
  minimiseOrRestore(minimise: boolean, onDone?: () => void): void;
  /** She is on her way out, which a press on the back button must not disturb. */
  preventGoBack(): boolean;
  getExercisePropsForTracking(exercise?: WorkoutExercise): Record<string, unknown>;
};

export type WorkoutInProgressProps = PlayerHost & {
  ref?: Ref<WorkoutInProgressHandle>;
  /** How far she was when the workout was interrupted, at the exercise that is shown. */
  resumeFrom?: WorkoutInProgressSnapshot;
};

const SLIDE = { duration: 500, easing: STANDARD_EASING };

/** Leads through a workout. It lies over the screen of that workout, and fills it. */
export function WorkoutInProgress({ ref, resumeFrom, ...host }: WorkoutInProgressProps) {
  const store = useStore<RootState>();
  const motion = useDeckMotion(
    () => store.getState().offlineData.workoutInProgressSettings.disableUpNext,
  );
  const player = usePlayerOf(host, usePlayerPorts(host, motion), resumeFrom);
  /** 0: up, 1: down. */
  const lowered = useSharedValue(0);
  useEffect(keepAwake, []);
  const isOnTop = useScreenFocus();
  useEffect(() => {
    if (isOnTop) errorReports.leaveBreadcrumb('Workout In Progress Active', {});
  }, [isOnTop]);

  useImperativeHandle(ref, () => ({
    minimiseOrRestore: (minimise, onDone) => {
      if (minimise) player?.minimised();
      const arrive = () => {
        if (!minimise) player?.restored();
        onDone?.();
      };
      lowered.set(
        withTiming(minimise ? 1 : 0, SLIDE, () => {
          'worklet';
          scheduleOnRN(arrive);
        }),
      );
    },
    preventGoBack: () => !!player?.preventGoBack(),
    getExercisePropsForTracking: (exercise) => player?.getExercisePropsForTracking(exercise) ?? {},
  }));

  return player ? (
    <PlayerContext value={player}>
      {isOnTop && <StatusBar hidden />}
      <PlayerLayer player={player} motion={motion} lowered={lowered} host={host} />
    </PlayerContext>
  ) : null;
}

/** The player, as long as this is drawn. Its first steps already change the store, so it comes after the drawing. */
function usePlayerOf(
  host: PlayerHost,
  ports: PlayerPorts,
  resumeFrom: WorkoutInProgressSnapshot | undefined,
) {
  const [player, setPlayer] = useState<Player>();
  const create = useEffectEvent(() => {
    const created = createPlayer(ports, host);
    if (resumeFrom) created.resume(resumeFrom);
    return created;
  });

  useLayoutEffect(() => {
    const created = create();
    setPlayer(created);
    return () => created.close();
  }, []);
  useLayoutEffect(() => player?.update(host));
  return player;
}

type PlayerLayerProps = {
  player: Player;
  motion: DeckMotion;
  lowered: SharedValue<number>;
  host: PlayerHost;
};

function PlayerLayer({ player, motion, lowered, host }: PlayerLayerProps) {
  const deck = useSyncExternalStore(player.subscribe, player.getDeck);
  useViewChange(!host.minimise);
  const sliding = useAnimatedStyle(() => ({
    opacity: 1 - lowered.get(),
    transform: [{ translateY: lowered.get() * DeviceHeight }],
  }));
  return (
    <View
      testID="workoutInProgress"
      pointerEvents={host.minimise ? 'box-none' : 'auto'}
      style={styles.layer}
    >
      {!host.minimise && (
        <Animated.View style={[StyleSheet.absoluteFill, sliding]}>
          <Deck deck={deck} motion={motion} />
        </Animated.View>
      )}
      {deck.panel && <MinimisedPanel panel={deck.panel} workoutColor={host.workoutColor} />}
      {deck.banner && <DeckBanner banner={deck.banner} trainer={host.workout.trainer} />}
      <GroupCompleteOverlay
        isVisible={!!deck.overlay}
        completionFlow={host.workout.completionFlow}
        overlayGroupTitle={deck.overlay?.title ?? ''}
        overlayGroupSubtitle={deck.overlay?.subtitle}
        completedLastChallengeWorkout={deck.overlay?.isFinalChallenge}
        completeWorkoutOnOverlayAnimationEnd={deck.overlay?.endsWorkout}
        onOverlayAnimationCompleted={player.overlayShown}
      />
    </View>
  );
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: 1 } });
