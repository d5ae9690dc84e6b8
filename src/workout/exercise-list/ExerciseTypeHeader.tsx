import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getExerciseTypeDisplayName } from '@/constants/exerciseConstants';
import { Styles } from '@/design/styles';
import { H4 } from '@/design/text';
import { SPACING } from '@/design/theme';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadExerciseTypeDescriptions } from '../api/descriptions';
import type { Explain } from './ExerciseGroupList';
import { InfoButton } from './InfoButton';

type ExerciseTypeHeaderProps = {
  exerciseType?: string | null;
  explain?: Explain;
  children: ReactNode;
};

/** Holds exercises that are done back to back, under the name of that technique. */
export function ExerciseTypeHeader({ exerciseType, explain, children }: ExerciseTypeHeaderProps) {
  const dispatch = useAppDispatch();
  const description = useAppSelector(({ workouts }) =>
    workouts.exerciseTypeDescriptions.find((entry) => entry.exercise_type === exerciseType),
  )?.description;
  useEffect(() => {
    dispatch(loadExerciseTypeDescriptions());
  }, [dispatch]);

  const name = getExerciseTypeDisplayName(exerciseType);
  return (
    <View style={Styles.subSet}>
      <View style={styles.heading}>
        <H4 text={name} />
        {description && explain && (
          <InfoButton name={name} onPress={() => explain(name, description)} />
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxxs,
    paddingHorizontal: SPACING.Xs,
  },
});
