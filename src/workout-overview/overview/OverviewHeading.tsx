import { type Animated, StyleSheet, View } from 'react-native';
import { FadingTop } from '@/components/overview/FadingTop';
import { CollapsibleText } from '@/components/small/CollapsibleText';
import { EquipmentList } from '@/components/small/EquipmentList';
import { Constants, DeviceWidth } from '@/constants/appConstants';
import { AppStrings, OverviewText } from '@/constants/texts';
import { AppText, BetterTimes, FONT_SIZE, H3, ZaravovadiText } from '@/design/text';
import { TYPE_SCALE } from '@/design/text/typeScale';
import { PrimaryColour, SPACING } from '@/design/theme';
import { getTrainerDisplayName } from '@/helpers/trainers';
import type { OverviewWorkout } from './useOverviewWorkout';
import type { workoutNeeds } from './workoutNeeds';

type OverviewHeadingProps = Pick<OverviewWorkout, 'workout' | 'isLoaded'> & {
  needs: ReturnType<typeof workoutNeeds>;
  scrollY: Animated.Value;
  hasExercises: boolean;
  showMuscles: () => void;
};

/** What a workout is and what it asks for, above its exercises. */
export function OverviewHeading({
  workout,
  isLoaded,
  needs,
  scrollY,
  hasExercises,
  showMuscles,
}: OverviewHeadingProps) {
  const trainer = getTrainerDisplayName(workout.trainer);

  return (
    <View style={styles.heading}>
      <FadingTop scrollY={scrollY} style={styles.inset}>
        <ZaravovadiText
          accessibilityRole="header"
          text={workout.name}
          fontSize={FONT_SIZE.H1}
          uppercase
          style={workout.name ? sizeOf(workout.name) : undefined}
        />
        {!!trainer && (
          <BetterTimes
            text={OverviewText.with(trainer)}
            color={PrimaryColour.FireOrange}
            style={styles.trainer}
          />
        )}
      </FadingTop>
      {!!workout.description && (
        <View style={styles.inset}>
          <H3 text={AppStrings.workouts.DESCRIPTION} />
          <CollapsibleText
            text={workout.description}
            limit={Constants.workoutDescriptionTextLimit}
            baseFontStyle={styles.text}
          />
        </View>
      )}
      {hasExercises && (
        <>
          <EquipmentList hasLoaded={isLoaded} equipmentNeeded={needs.equipment} />
          <View style={styles.inset}>
            <H3 text={OverviewText.MUSCLES_USED} />
            <AppText>
              {OverviewText.MUSCLES_HINT}
              <AppText
                role="button"
                text={` ${OverviewText.VIEW}`}
                color={PrimaryColour.ActiveBlue}
                onPress={showMuscles}
              />
            </AppText>
          </View>
        </>
      )}
    </View>
  );
}

/** Narrows a title whose longest word would break. Its letters are about as wide as they are high. */
function sizeOf(title: string) {
  const longest = Math.max(...title.split(/\s/).map(({ length }) => length));
  const fitting = (DeviceWidth - 2 * SPACING.Xs) / (0.9 * longest);
  const fontSize = Math.min(TYPE_SCALE.H1.fontSize, fitting);
  return { fontSize, lineHeight: fontSize };
}

const styles = StyleSheet.create({
  heading: { gap: SPACING.S, paddingTop: SPACING.S },
  inset: { gap: SPACING.Xxxxs, marginHorizontal: SPACING.Xs },
  trainer: { marginTop: -SPACING.Xxxs },
  text: { fontSize: 15 },
});
