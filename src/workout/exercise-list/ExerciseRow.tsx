import { memo, type RefObject, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { ListItem } from '@/components/rows/ListItem';
import { SwipeableFrame } from '@/components/small/SwipeableFrame';
import { PrimaryColour, SPACING } from '@/design/theme';
import { savedFileAddress } from '@/platform/savedFiles';
import { isCircuitRounds } from '../rules/exerciseGroups';
import { summariseSets } from '../rules/formatSets';
import type { Exercise, WorkoutExercise } from '../types';
import { ExerciseRowActions } from './ExerciseRowActions';
import { ToBeat } from './ToBeat';
import { useExerciseRow } from './useExerciseRow';

/** What the rows of a workout have in common. */
export type ExerciseRows = {
  workoutId: number;
  /** The workout runs from its saved copy: the pictures are on the device. */
  offline?: boolean;
  /** All of it is done. */
  workoutCompleted?: boolean;
  /** Earlier results are there, to be beaten. */
  isPostGuideBenchmark?: boolean;
  workoutColor?: string | null;
  /** The group may be left out: only its pictures can be pressed. */
  isOptional?: boolean;
  /** No row can be drawn aside. */
  disableSwipeableActions?: boolean;
  /** The row that is open, for all lists of a screen. Another one that is drawn aside closes it. */
  openRow: RefObject<SwipeableMethods | null>;
  onPress: (slot: WorkoutExercise) => void;
  /** Opens what she did of the exercise in a row. Without it that is not offered. */
  openExerciseHistory?: (exercise: Exercise) => void;
  /** Offers others for the exercise in a row. `item` is its slot, or all that are done back to back with it. */
  swapExercise: (
    slot: WorkoutExercise,
    exercise: Exercise,
    item: WorkoutExercise | WorkoutExercise[],
  ) => void;
};

type ExerciseRowProps = ExerciseRows & {
  slot: WorkoutExercise;
  /** Those that are done back to back with it. */
  block?: WorkoutExercise[];
};

/** An exercise of a workout. Drawn to the left it offers its history and others in its place. */
export const ExerciseRow = memo(function ExerciseRow({ slot, block, ...rows }: ExerciseRowProps) {
  const { offline, workoutCompleted, isOptional, openRow } = rows;
  const { exercise, isDone, toBeat } = useExerciseRow(slot, rows);
  const ownRow = useRef<SwipeableMethods>(null);
  // A browser takes the end of a drag, and the touch that closes an open row, for a press as well.
  const isAside = useRef(false);
  const press = () => {
    if (!isAside.current) rows.onPress(slot);
  };

  const row = (
    <ListItem
      itemTitle={exercise.name}
      itemMeta={summariseSets({
        sets: slot.sets ?? [],
        exerciseType: slot.exercise_type,
        requiresBothSides: exercise.requires_both_sides,
        grouping: slot.workout_group?.grouping_type,
        rounds: slot.workout_group?.number_of_rounds,
        workoutExercise: slot,
      })}
      itemImage={
        offline && exercise.thumbnail ? savedFileAddress(exercise.thumbnail) : exercise.thumbnail
      }
      completed={isDone}
      workoutColor={rows.workoutColor}
      hideChevron={!!toBeat || isOptional}
      customRight={toBeat && <ToBeat result={toBeat} />}
      onPress={isOptional ? undefined : press}
      onImagePress={press}
      style={styles.row}
    />
  );

  const canShowHistory = !!rows.openExerciseHistory && !isCircuitRounds(slot);
  const canSwap = !!slot.allow_alternative && !workoutCompleted && !offline;
  if (isOptional || rows.disableSwipeableActions || !(canShowHistory || canSwap)) return row;

  const startDrag = () => {
    isAside.current = true;
    openAlone(ownRow.current, openRow);
  };
  return (
    <SwipeableFrame
      ref={ownRow}
      overshootRight={false}
      onSwipeableOpenStartDrag={startDrag}
      onSwipeableClose={() => {
        isAside.current = false;
      }}
      renderActions={() => (
        <ExerciseRowActions
          offline={offline}
          openExerciseHistory={
            canShowHistory ? () => rows.openExerciseHistory?.(exercise) : undefined
          }
          swapPressed={
            canSwap
              ? () => {
                  ownRow.current?.close();
                  rows.swapExercise(slot, exercise, block ?? slot);
                }
              : undefined
          }
        />
      )}
    >
      {row}
    </SwipeableFrame>
  );
});

function openAlone(row: SwipeableMethods | null, openRow: ExerciseRows['openRow']) {
  if (openRow.current !== row) openRow.current?.close();
  openRow.current = row;
}

const styles = StyleSheet.create({
  // Its picture stands under the first letter of the heading.
  row: { paddingHorizontal: SPACING.Xs, backgroundColor: PrimaryColour.White },
});
