import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import groupComplete from '@/assets/animations/groupComplete.json';
import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { Image } from '@/design/Image';
import { BetterTimes, FONT_SIZE, ZaravovadiText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { VectorAnimation } from '@/platform/VectorAnimation';
import { useAppSelector } from '@/store/hooks';
import { physicalFeedbackOnGroupCompleteOverlayShown } from '@/workout/audio/physicalFeedbackOnGroupCompleteOverlayShown';
import { WorkoutCompletionFlow } from '@/workout/enums';
import { shouldNotHideGroupOverlayOnAnimationDone } from '@/workout/rules/groupComplete';
import { FinalChallengeCompleteView } from './FinalChallengeCompleteView';

type CompleteOverlayProps = {
  /** What follows the workout: a circuit gets a tick, all else a strong arm. */
  completionFlow?: WorkoutCompletionFlow;
  overlayGroupTitle: string;
  /** The larger line, if there are two. */
  overlayGroupSubtitle?: string;
  /** The overlay has been shown, or the member has closed it. */
  onOverlayAnimationCompleted?: () => void;
  /** The last workout of a competition has a celebration of its own. */
  completedLastChallengeWorkout?: boolean;
  /** The screen below leaves. Until then a competition's overlay stays in front of it. */
  completeWorkoutOnOverlayAnimationEnd?: boolean;
};

const SHOWN_FOR = 2000;
const SLIDE = { duration: 700, easing: Easing.inOut(Easing.ease) };

/** Celebrates the end of a group or of a workout, and makes way by itself. */
export const GroupCompleteOverlay = ({
  isVisible,
  ...overlay
}: CompleteOverlayProps & { isVisible: boolean }) => (isVisible ? <Showing {...overlay} /> : null);

function Showing({
  completionFlow,
  overlayGroupTitle,
  overlayGroupSubtitle,
  onOverlayAnimationCompleted,
  completedLastChallengeWorkout = false,
  completeWorkoutOnOverlayAnimationEnd = false,
}: CompleteOverlayProps) {
  const disableAudio = useAppSelector(
    ({ offlineData }) => !!offlineData.workoutInProgressSettings.disableAudio,
  );
  const offset = useSharedValue(0);
  const complete = useEffectEvent(() => onOverlayAnimationCompleted?.());
  const celebrate = useEffectEvent(() => physicalFeedbackOnGroupCompleteOverlayShown(disableAudio));
  const staysUp = shouldNotHideGroupOverlayOnAnimationDone(
    completeWorkoutOnOverlayAnimationEnd,
    completionFlow,
  );

  useEffect(() => celebrate(), []);
  useEffect(() => {
    if (completedLastChallengeWorkout) return;
    let isOver = false;
    const finish = () => {
      if (!isOver) complete();
    };
    const slideAway = () =>
      offset.set(
        withTiming(-DeviceHeight, SLIDE, (hasArrived) => {
          'worklet';
          if (hasArrived) scheduleOnRN(finish);
        }),
      );
    const timer = setTimeout(staysUp ? finish : slideAway, SHOWN_FOR);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [completedLastChallengeWorkout, staysUp, offset]);

  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  if (completedLastChallengeWorkout) {
    return <FinalChallengeCompleteView onCloseAnimation={() => onOverlayAnimationCompleted?.()} />;
  }
  return (
    <Animated.View aria-live="polite" pointerEvents="none" style={[styles.overlay, sliding]}>
      {completionFlow === WorkoutCompletionFlow.CIRCUIT ? (
        <Image source={require('@/images/tick-circuit-complete.gif')} style={styles.tick} />
      ) : (
        <VectorAnimation source={groupComplete} style={styles.animation} />
      )}
      <View>
        {!!overlayGroupSubtitle && (
          <BetterTimes
            text={overlayGroupTitle}
            fontSize={FONT_SIZE.Mh2}
            color={PrimaryColour.FireOrange}
            textAlign="center"
            style={styles.title}
          />
        )}
        <ZaravovadiText
          text={overlayGroupSubtitle || overlayGroupTitle}
          fontSize={FONT_SIZE.Mh2}
          textAlign="center"
          uppercase
        />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    paddingHorizontal: SPACING.S,
    backgroundColor: PrimaryColour.White,
  },
  tick: { width: DeviceWidth / 2, height: DeviceWidth / 2 },
  animation: { width: 0.7 * DeviceWidth, height: 0.7 * DeviceWidth },
  // It lies over the line below it.
  title: { zIndex: 1, marginBottom: -8 },
});
