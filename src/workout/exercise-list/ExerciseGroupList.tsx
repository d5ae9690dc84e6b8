import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { H3 } from '@/design/text';
import { SPACING } from '@/design/theme';
import { useAppSelector } from '@/store/hooks';
import { getExerciseGroupDisplayName } from '../rules/exerciseGroups';
import { getGroupingTypeForWorkoutExercise } from '../rules/grouping';
import { isRoundGroup } from '../rules/isRoundGroup';
import type { ExerciseGroup, WorkoutExercise } from '../types';
import { ExerciseRow, type ExerciseRows } from './ExerciseRow';
import { ExerciseTypeHeader } from './ExerciseTypeHeader';
import { InfoButton } from './InfoButton';

/** Shows how a group or a technique is done. */
export type Explain = (title: string, text: string) => void;

type ExerciseGroupListProps = ExerciseRows & {
  group: ExerciseGroup;
  /** For a host that names the group itself. */
  hideHeading?: boolean;
  showWorkoutGroupDescription?: Explain;
  style?: StyleProp<ViewStyle>;
};

/** A group of a workout, exercise by exercise. Those that are done back to back stand in one block. */
export const ExerciseGroupList = memo(function ExerciseGroupList({
  group,
  hideHeading,
  showWorkoutGroupDescription,
  style,
  ...rows
}: ExerciseGroupListProps) {
  return group.repetitions.map((entries, round) => {
    const first = [entries[0]].flat()[0];
    if (!first) return null;
    return (
      // Repetitions have nothing but their place.
      // biome-ignore lint/suspicious/noArrayIndexKey: see above
      <View key={round} style={[styles.group, style]}>
        {!hideHeading && (
          <GroupHeading
            title={titleOf(group, round)}
            slot={first}
            explain={showWorkoutGroupDescription}
          />
        )}
        {entries.map((entry) =>
          Array.isArray(entry) ? (
            <ExerciseTypeHeader
              key={entry[0]?.id}
              exerciseType={entry[0]?.exercise_type}
              explain={showWorkoutGroupDescription}
            >
              {entry.map((slot) => (
                <ExerciseRow key={slot.id} {...rows} slot={slot} block={entry} />
              ))}
            </ExerciseTypeHeader>
          ) : (
            <ExerciseRow key={entry.id} {...rows} slot={entry} />
          ),
        )}
      </View>
    );
  });
});

function titleOf({ group, exerciseGroup }: ExerciseGroup, round: number) {
  if (isRoundGroup(exerciseGroup)) return `Round ${round + 1}`;
  return getExerciseGroupDisplayName(group ?? exerciseGroup).replace('_', ' ');
}

type GroupHeadingProps = { title: string; slot: WorkoutExercise; explain?: Explain };

function GroupHeading({ title, slot, explain }: GroupHeadingProps) {
  const grouping = getGroupingTypeForWorkoutExercise(slot);
  const description = useAppSelector(({ offlineData }) =>
    offlineData.workoutGroupDescriptions.find((entry) => entry.workout_grouping === grouping),
  )?.description;
  const name = getExerciseGroupDisplayName(grouping);
  return (
    <View style={styles.heading}>
      <H3 text={title} />
      {description && explain && (
        <InfoButton
          name={title}
          onPress={() =>
            explain(name === grouping ? (slot.workout_group?.name ?? title) : name, description)
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { marginTop: 15 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxxs,
    paddingHorizontal: SPACING.Xs,
  },
});
