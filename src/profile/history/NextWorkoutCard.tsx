import { StyleSheet } from 'react-native';
import { PictureBox } from '@/components/cards/PictureBox';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { Button } from '@/design/buttons';
import { H3 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { Analytics } from '@/services/analytics/Analytics';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { getCallbackToGoToWorkoutOverview } from '@/workout/openWorkout';
import type { UserWorkout } from '@/workout/types';

type NextWorkoutCardProps = {
  navigation?: Navigation;
  imageSource?: string | null;
  nextUpWorkout?: UserWorkout;
  cardTitle: string;
  hideActionButton?: boolean;
};

/** A workout of her planner, done or to be started. */
export function NextWorkoutCard({
  navigation,
  imageSource,
  nextUpWorkout,
  cardTitle,
  hideActionButton = false,
}: NextWorkoutCardProps) {
  const isCompleted = nextUpWorkout?.completed;

  const start = () => {
    Analytics.track('Start NextUp Workout');
    if (!navigation || !nextUpWorkout) return;
    getCallbackToGoToWorkoutOverview(navigation, {
      userWorkout: nextUpWorkout,
      cameFromNextUpOrToday: true,
    })(nextUpWorkout.workout);
  };

  return (
    <PictureBox
      url={imageSource}
      alternative={AlternativeImageType.REST_DAY}
      // A head stands in the upper half of a picture, whole.
      contentPosition={{ top: '30%' }}
      isCompleted={isCompleted}
      shade="bottom"
      style={styles.card}
    >
      <H3 text={cardTitle} color={PrimaryColour.White} numberOfLines={2} style={styles.title} />
      {!isCompleted && !hideActionButton && <Button label="Let's go!" onPress={start} />}
    </PictureBox>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACING.Xxs, padding: SPACING.Xxs },
  title: { flex: 1 },
});
