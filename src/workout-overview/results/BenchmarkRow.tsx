import { StyleSheet, View } from 'react-native';
import { AppText, WEIGHT } from '@/design/text';
import { PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { ExerciseGroupingTypes } from '@/workout/enums';
import { getBenchmarkResultTextForExercise } from '@/workout/rules/benchmarkTexts';
import type { BenchmarkScore } from '@/workout/types';
import { BeforeAfterText } from './BeforeAfterText';
import { type Benchmark, barLength } from './compareBenchmarks';
import { GradientProgressBar } from './GradientProgressBar';
import { RepMaxComparison } from './RepMaxComparison';
import { TextPair } from './TextPair';

const BAR = [SecondaryColour.Turquoise, SecondaryColour.Turquoise] as const;

type BenchmarkRowProps = {
  benchmark: Benchmark;
  /** Then and now, in place of today alone. */
  isCompared: boolean;
  hasBar: boolean;
};

export function BenchmarkRow({ benchmark, isCompared, hasBar }: BenchmarkRowProps) {
  const { slot, name, groupingType, today, previous } = benchmark;
  // A rep max has lines of its own.
  const textOf = (score?: BenchmarkScore) =>
    groupingType === ExerciseGroupingTypes.REP_MAX
      ? ''
      : getBenchmarkResultTextForExercise(score, groupingType);

  return (
    <View style={styles.row}>
      {isCompared ? (
        <>
          <AppText text={name} weight={WEIGHT.SemiBold} color={PrimaryColour.White} />
          <BeforeAfterText beforeText={textOf(previous)} afterText={textOf(today)} />
        </>
      ) : (
        <TextPair left={name} right={textOf(today)} weight={WEIGHT.SemiBold} />
      )}
      <RepMaxComparison
        workoutGroup={slot.workout_group}
        currentBenchmarkResult={today}
        previousBenchmarkResult={previous}
        progressComparison={isCompared}
      />
      {isCompared && hasBar && (
        <GradientProgressBar
          progress={barLength(benchmark)}
          width={100}
          percentWidth
          colors={BAR}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { paddingVertical: SPACING.Xxxs } });
