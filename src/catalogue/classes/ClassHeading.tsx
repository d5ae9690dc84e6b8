/*
 * Lays out the top of a class page: name and trainer on the left, category and length on the
 * right. The whole row sits in a `FadingTop`, which is driven by the scroll position that the
 * surrounding list hands down.
 */
import type { ReactNode } from 'react';
import { type Animated, StyleSheet, View } from 'react-native';
import { FadingTop } from '@/components/overview/FadingTop';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, FONT_SIZE, ZaravovadiText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { getTrainerDisplayName, withNames } from '@/helpers/trainers';
import type { LiveWorkout } from '@/workout/types';

type ClassHeadingProps = {
  workout: LiveWorkout;
  /** How long it takes, in words. */
  length?: string;
  /** Stands over the length. */
  category?: ReactNode;
  /**
   * Has to be the value of the list that this heading scrolls with, as `ClassOverview` passes it
   * to `renderContent`.
   */
  scrollY: Animated.Value;
};

export const ClassHeading = ({ workout, length, category, scrollY }: ClassHeadingProps) => (
  <FadingTop scrollY={scrollY} style={styles.row}>
    <View style={styles.name}>
      <ZaravovadiText
        text={workout.name}
        accessibilityRole="header"
        fontSize={FONT_SIZE.H2}
        uppercase
      />
      <AppText text={withNames(getTrainerDisplayName(workout.trainer))} fontSize={FONT_SIZE.S} />
    </View>
    <View style={styles.facts}>
      {category}
      {length && (
        <View style={styles.length}>
          <SvgIcons type={ICON_TYPE.Hiit} size={ICON_SIZE.S} fill={PrimaryColour.Midnight} />
          <AppText text={length} fontSize={FONT_SIZE.S} />
        </View>
      )}
    </View>
  </FadingTop>
);

/**
 * The name takes the room that is left, while the facts may shrink and end at 35% of the row: on a
 * row 300 wide they get at most 105.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: SPACING.Xs },
  name: { flex: 1, gap: SPACING.Xxxxs },
  // A long category takes no room that the name needs.
  facts: {
    flexShrink: 1,
    maxWidth: '35%',
    alignItems: 'flex-end',
    gap: SPACING.Xxxs,
    paddingTop: SPACING.Xxxxs,
  },
  length: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxxs },
});
