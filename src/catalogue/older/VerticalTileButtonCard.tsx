/*
 * Draws a pressable row with a title, and lets the name of its section decide the extras: a
 * chevron for two sections and a description for one of them. It is memoised, so it is drawn again
 * when a prop changes by reference, for instance with a new `onPress` or style object.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardTouchable, type CardTouchableProps } from '@/components/cards/CardTouchable';
import { ChevronRightIcon } from '@/components/icons';
import { NewLabel } from '@/components/small/NewLabel';
import { workoutTypeDisplayNames } from '@/constants/workoutTypes';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';

/**
 * Display names serve as the keys, so `workOutName` has to match one exactly; a title worded
 * otherwise gets no chevron.
 */
const { FIFTEEN_MINUTE_WORKOUT, OTHER_WORKOUTS } = workoutTypeDisplayNames;

/** Only these sections have a chevron, in their colour. */
const chevrons = new Map<string | undefined, string>([
  [OTHER_WORKOUTS, Styles.cardWorkoutOtherWorkout.borderColor],
  [FIFTEEN_MINUTE_WORKOUT, Styles.cardWorkoutFifteenMin.borderColor],
]);

type VerticalTileButtonCardProps = Pick<
  CardTouchableProps,
  'onPress' | 'activeOpacity' | 'style'
> & {
  cardTitle?: string;
  /** The title of the section of workouts that the tile stands in. */
  workOutName?: string;
  /**
   * Shown for `OTHER_WORKOUTS` alone, cut to one line; in other sections it is ignored.
   */
  cardDesc?: string;
  isNew?: boolean;
};

/** A white tile in a section of workouts. */
export const VerticalTileButtonCard = memo(function VerticalTileButtonCard({
  cardTitle,
  workOutName,
  cardDesc,
  isNew,
  style,
  ...press
}: VerticalTileButtonCardProps) {
  // Undefined for other sections and for a missing name, and then no icon is drawn. Otherwise the
  // value is the colour that fills it.
  const chevron = chevrons.get(workOutName);
  return (
    <CardTouchable
      {...press}
      style={[Styles.verticalTileButtonGradientContent, styles.tile, style]}
    >
      <View style={Styles.flex}>
        <AppText text={cardTitle} weight={WEIGHT.SemiBold} />
        {workOutName === OTHER_WORKOUTS && (
          <AppText text={cardDesc} fontSize={FONT_SIZE.Xs} numberOfLines={1} />
        )}
      </View>
      {isNew && <NewLabel style={{ alignSelf: 'center' }} />}
      {chevron && <ChevronRightIcon height={14} fill={chevron} />}
    </CardTouchable>
  );
});

/**
 * Applied after the shared tile style and before the `style` prop, so a caller can override the
 * spacing set here.
 */
const styles = StyleSheet.create({
  tile: { flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: 5 },
});
