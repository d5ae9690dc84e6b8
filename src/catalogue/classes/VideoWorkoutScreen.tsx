/*
 * Shows one workout that is played as a video. useClass loads the record and supplies the state
 * and actions, which are spread into ClassOverview; that component calls renderContent with a
 * workout and the scroll position to draw the page. Description and breakdown appear only when the
 * workout has them, so the page also works with a sparse record.
 */
import { StyleSheet, View } from 'react-native';
import { CollapsibleText } from '@/components/small/CollapsibleText';
import { Constants } from '@/constants/appConstants';
import { ImmutableText, WorkoutsText } from '@/constants/texts';
import { AppText, H3, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { getStandardSingleWorkout } from '@/workout/api/singleWorkout';
import { getMinMaxTimeForWorkout } from '@/workout/rules/listTexts';
import { ClassEquipment } from './ClassEquipment';
import { ClassHeading } from './ClassHeading';
import { ClassOverview } from './ClassOverview';
import { videoFacts } from './classFacts';
import { useClass } from './useClass';

/** A workout that is done by a video. */
export function VideoWorkoutScreen({
  navigation,
  route: { params },
}: ScreenProps<'VideoWorkoutScreen'>) {
  // Neither known nor isToldUnloaded is given. The workout is therefore the loaded record itself,
  // or the one from params until that arrives, and a load that fails is not reported as an opened
  // overview.
  const shown = useClass(navigation, params, {
    fetchClass: getStandardSingleWorkout,
    factsOf: videoFacts,
  });
  // The double negation turns an empty description or a breakdown length of 0 into false. React
  // Native would otherwise get a bare string or number outside a text element, which it can't
  // render.
  return (
    <ClassOverview
      {...shown}
      navigation={navigation}
      workoutCompleted={params.workoutCompleted}
      startTestID="startVideoWorkoutBtn"
      renderContent={(workout, scrollY) => (
        <View style={styles.page}>
          <ClassHeading
            workout={workout}
            length={getMinMaxTimeForWorkout(workout.workout_length)}
            scrollY={scrollY}
          />
          {!!workout.description && (
            <View style={styles.block}>
              <H3 text={ImmutableText.DESCRIPTION} />
              <CollapsibleText
                text={workout.description}
                limit={Constants.workoutDescriptionTextLimit}
                baseFontStyle={styles.text}
              />
            </View>
          )}
          <ClassEquipment {...workout} />
          {!!workout.workouts_breakdown?.length && (
            <ClassBreakdown breakdown={workout.workouts_breakdown} />
          )}
        </View>
      )}
    />
  );
}

/**
 * The line between parts is a top border on all but the first: with three parts, places 1 and 2
 * get it and place 0 does not. The text of a part is also its key, so parts are taken to be
 * distinct.
 */
const ClassBreakdown = ({ breakdown }: { breakdown: readonly string[] }) => (
  <View style={styles.block}>
    <AppText text={WorkoutsText.WORKOUT_CLASS_BREAKDOWN} weight={WEIGHT.SemiBold} />
    {breakdown.map((part, place) => (
      <AppText key={part} text={part} style={[styles.part, place > 0 && styles.separated]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { gap: SPACING.M, padding: SPACING.S },
  block: { gap: SPACING.Xxxxs },
  text: { fontSize: 15 },
  part: { paddingVertical: 5 },
  separated: { borderTopWidth: 1, borderColor: GraysColour.LighterGray },
});
