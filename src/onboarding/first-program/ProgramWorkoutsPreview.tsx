import { StyleSheet, View } from 'react-native';
import { BottomFadeOverlay } from '@/components/small/BottomFadeOverlay';
import { GuideText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { ProgramWeek } from '@/programs/overview/ProgramWeek';
import { weeksOfWorkouts } from '@/programs/rules/guideWeeks';
import type { GuideWorkout } from '@/programs/types';

type ProgramWorkoutsPreviewProps = {
  workouts: readonly GuideWorkout[];
  isFetching: boolean;
  /** How many weeks she may see; all of them when absent. */
  groupLimit?: number;
  /** She chooses one of the workouts. */
  allowPhaseSelection?: boolean;
  selectedWorkoutId?: number;
  setSelectedWorkoutId?: (id: number) => void;
};

/** A program's workouts by week: its beginning to read, or all of them to choose from. */
export function ProgramWorkoutsPreview({
  workouts,
  isFetching,
  groupLimit,
  allowPhaseSelection = false,
  selectedWorkoutId,
  setSelectedWorkoutId,
}: ProgramWorkoutsPreviewProps) {
  if (isFetching) return <LoadingSpinner style={styles.loading} />;

  const weeks = weeksOfWorkouts(workouts).slice(0, groupLimit);
  return (
    <View style={styles.weeks}>
      {weeks.map((week, place) => (
        <View key={week.id} style={place > 0 && styles.next}>
          <ProgramWeek
            week={week}
            canSelect={allowPhaseSelection}
            selectedId={selectedWorkoutId}
            onPress={
              allowPhaseSelection ? ({ workout }) => setSelectedWorkoutId?.(workout.id) : undefined
            }
          />
        </View>
      ))}
      {groupLimit !== undefined && (
        <>
          <BottomFadeOverlay />
          <View style={styles.more}>
            <SvgIcons type={ICON_TYPE.Info} size={ICON_SIZE.S} fill={PrimaryColour.Midnight} />
            <AppText text={GuideText.REST_AFTER_SIGN_UP} weight={WEIGHT.SemiBold} />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // A week brings the margins of the page.
  weeks: { marginHorizontal: -SPACING.Xs },
  loading: { flex: 0, height: 120 },
  next: { paddingTop: SPACING.Xs, borderTopWidth: 1, borderColor: GraysColour.LighterGray },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.Xxxs,
    marginTop: -SPACING.L,
    paddingBottom: SPACING.Xs,
  },
});
