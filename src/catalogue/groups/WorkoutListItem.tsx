import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ImageListItem } from '@/components/rows/ImageListItem';
import type { WorkoutListItemSubtextFormat } from '@/constants/enums';
import { GraysColour } from '@/design/theme';
import { getWorkoutListItemSubText, getWorkoutListItemSubtitle } from '@/workout/rules/listTexts';
import type { Workout } from '@/workout/types';

type WorkoutListItemProps = {
  workout: Workout;
  /** Gets the workout. In a long list it has to stay the same, or every row is drawn again. */
  onPress: (workout: Workout) => void;
  /** Of the line above the name. */
  subtitleFormat?: WorkoutListItemSubtextFormat;
  /** Of the line below it; without one that is the trainer. */
  subtitleBottomFormat?: WorkoutListItemSubtextFormat;
  subtitleColour?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A workout in a list. */
export const WorkoutListItem = memo(function WorkoutListItem({
  workout,
  onPress,
  subtitleFormat,
  subtitleBottomFormat,
  style,
  ...row
}: WorkoutListItemProps) {
  const subTitle = getWorkoutListItemSubtitle(workout, subtitleFormat);
  const more = getWorkoutListItemSubText(workout, subtitleFormat);
  return (
    <ImageListItem
      {...row}
      title={workout.name ?? ''}
      uri={workout.image}
      isNew={workout.is_new}
      titleLabel={workout.label ?? undefined}
      subTitle={subTitle}
      subTitleSuffix={subTitle && more ? ` | ${more}` : more}
      subtitleBottom={getWorkoutListItemSubtitle(workout, subtitleBottomFormat)}
      onPress={() => onPress(workout)}
      style={[styles.row, style]}
    />
  );
});

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: GraysColour.LighterGray },
});
