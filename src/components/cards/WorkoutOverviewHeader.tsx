import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { heroMotion } from '@/components/overview/heroMotion';
import { useHasFaded } from '@/components/overview/useHasFaded';
import { CompletionCorner } from '@/components/small/CompletionCorner';
import { NewLabel } from '@/components/small/NewLabel';
import { PictureShade } from '@/components/small/PictureShade';
import { IMG_WORKOUT_PLACEHOLDER } from '@/constants/appLinks';
import { BUTTON_SIZE, type BUTTON_TYPE, Button } from '@/design/buttons';
import { Styles } from '@/design/styles';
import { SPACING } from '@/design/theme';
import { savedFileAddress } from '@/platform/savedFiles';
import { WorkoutActions, type WorkoutActionsProps } from './WorkoutActions';

const HEIGHT = Styles.workoutOverviewHeaderHeight.height;

type WorkoutOverviewHeaderProps = Omit<WorkoutActionsProps, 'moreColors'> & {
  workout: { image?: string | null; is_new?: boolean };
  /** How far the list under the header has scrolled; less than 0 while it is pulled down. */
  overviewScrollY: Animated.Value;
  /** Shown for a workout without a picture, and offline in place of the picture on the device. */
  overviewHeaderImage?: AlternativeImageType;
  /** Until its picture is known, its place stays empty. */
  isLoading?: boolean;
  workoutCompleted?: boolean;
  /** Then nothing else can be done with it. */
  workoutStarted?: boolean;
  primeAction?: { label: string; type?: BUTTON_TYPE; onPress: () => void };
  /** Draws on the picture. */
  renderHeroImageOverlay?: () => ReactNode;
};

/** The picture over an overview, which makes way for its list. */
export function WorkoutOverviewHeader({
  workout,
  overviewScrollY,
  overviewHeaderImage,
  isLoading,
  workoutCompleted,
  workoutStarted,
  primeAction,
  renderHeroImageOverlay,
  ...actions
}: WorkoutOverviewHeaderProps) {
  const { offline, workoutColor } = actions;
  const { moving, growing, sinking } = heroMotion(overviewScrollY, HEIGHT);
  const hasFaded = useHasFaded(overviewScrollY, 0.9 * HEIGHT);

  return (
    <Animated.View pointerEvents="box-none" style={[styles.header, moving]}>
      <Animated.View pointerEvents="box-none" style={[styles.growing, growing]}>
        {/* Touches on the picture go to the list below it. */}
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <AdvancedBackgroundImage
            url={workout.image || (isLoading ? undefined : IMG_WORKOUT_PLACEHOLDER)}
            alternative={
              overviewHeaderImage ??
              (isLoading || (offline && workout.image) ? undefined : AlternativeImageType.WORKOUT)
            }
            isOffline={offline}
            offline={workout.image ? savedFileAddress(workout.image) : undefined}
            height={155}
            style={styles.picture}
            forcedLoad
          >
            {!workoutStarted && <PictureShade text="bottom" />}
            {workoutCompleted && (
              <CompletionCorner side={70} workoutColor={workoutColor} isAtBottom />
            )}
          </AdvancedBackgroundImage>
        </View>
        {renderHeroImageOverlay?.()}
      </Animated.View>

      {!workoutStarted && !hasFaded && (
        <Animated.View pointerEvents="box-none" style={[styles.actions, sinking]}>
          {workout.is_new && <NewLabel style={styles.new} />}
          <View pointerEvents="box-none" style={styles.row}>
            {primeAction && (
              <Button
                {...primeAction}
                size={BUTTON_SIZE.Small}
                style={workoutCompleted && styles.besideCorner}
              />
            )}
            <View pointerEvents="box-none" style={styles.icons}>
              <WorkoutActions {...actions} />
            </View>
          </View>
        </Animated.View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, height: HEIGHT },
  // Pulled down, the picture fills the room that the list gives way to.
  growing: { ...StyleSheet.absoluteFill, transformOrigin: 'top' },
  picture: { width: '100%', height: HEIGHT },
  actions: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    gap: SPACING.Xxxs,
    padding: SPACING.Xs,
  },
  new: { alignSelf: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center' },
  besideCorner: { marginLeft: 50 },
  icons: { flex: 1, alignItems: 'flex-end' },
});
