import type { ComponentProps } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { WorkoutGroupHeader } from '@/components/cards/WorkoutGroupHeader';
import { CollapsibleText } from '@/components/small/CollapsibleText';
import {
  Constants,
  OVERVIEW_SCROLL_MAX_THRESHOLD,
  OVERVIEW_SCROLL_MIN_THRESHOLD,
} from '@/constants/appConstants';
import { ImmutableText } from '@/constants/texts';
import { Styles } from '@/design/styles';
import { H3 } from '@/design/text';
import { SPACING } from '@/design/theme';

type GroupHeadingProps = ComponentProps<typeof WorkoutGroupHeader> & {
  description?: string | null;
  /** Of the page: what stands at the top of the heading makes way for the bar. */
  scrollY: Animated.Value;
};

const { height } = Styles.workoutOverviewHeaderHeight;

/** Tells of a group of workouts, between its picture and its list. */
export const GroupHeading = ({ description, scrollY, ...header }: GroupHeadingProps) => {
  const opacity = scrollY.interpolate({
    inputRange: [OVERVIEW_SCROLL_MIN_THRESHOLD * height, OVERVIEW_SCROLL_MAX_THRESHOLD * height],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.heading}>
      <Animated.View style={{ opacity }}>
        <WorkoutGroupHeader {...header} />
      </Animated.View>
      {!!description && (
        <View style={styles.description}>
          <H3 text={ImmutableText.DESCRIPTION} />
          <CollapsibleText
            text={description}
            limit={Constants.collapsableTextLimit}
            noHtmlContent
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { gap: SPACING.Xs, padding: SPACING.Xs, pointerEvents: 'box-none' },
  description: { gap: SPACING.Xxxxs },
});
