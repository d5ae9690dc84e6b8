import type { ComponentProps } from 'react';
import { type Animated, StyleSheet, View } from 'react-native';
import { FadingTop } from '@/components/overview/FadingTop';
import { CollapsibleText } from '@/components/small/CollapsibleText';
import { Constants } from '@/constants/appConstants';
import { ImmutableText } from '@/constants/texts';
import { H3 } from '@/design/text';
import { SPACING } from '@/design/theme';
import { WorkoutGroupHeader } from './WorkoutGroupHeader';

type GroupHeadingProps = ComponentProps<typeof WorkoutGroupHeader> & {
  description?: string | null;
  /** Of the page: what stands at the top of the heading makes way for the bar. */
  scrollY: Animated.Value;
};

/** Tells of a group of workouts, between its picture and its list. */
export const GroupHeading = ({ description, scrollY, ...header }: GroupHeadingProps) => (
  <View style={styles.heading}>
    <FadingTop scrollY={scrollY} style={styles.top}>
      <WorkoutGroupHeader {...header} />
    </FadingTop>
    {!!description && (
      <View style={styles.description}>
        <H3 text={ImmutableText.DESCRIPTION} />
        <CollapsibleText text={description} limit={Constants.collapsableTextLimit} noHtmlContent />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  heading: { gap: SPACING.Xs, padding: SPACING.Xs, pointerEvents: 'box-none' },
  top: { pointerEvents: 'box-none' },
  description: { gap: SPACING.Xxxxs },
});
