import type { ComponentType } from 'react';
import type { Card, CardOf } from '../rules/DeckModel';
import { SwapExerciseCard } from '../swap/SwapExerciseCard';
import { CountdownCard } from './countdown/CountdownCard';
import { ExerciseCard } from './exercise/ExerciseCard';
import { MethodCard } from './exercise/MethodCard';
import { SelectFinisherCard } from './finisher/SelectFinisherCard';
import { PauseCard } from './pause/PauseCard';
import { GroupPreviewCard } from './preview/GroupPreviewCard';
import { QuitWorkoutCard } from './quit/QuitWorkoutCard';
import { RestCard } from './rest/RestCard';
import { BenchmarkRepsCard } from './result/BenchmarkRepsCard';
import { BenchmarkTimeCard } from './result/BenchmarkTimeCard';
import { RoundsCompletedCard } from './result/RoundsCompletedCard';
import { RpeInfoCard } from './rpe/RpeInfoCard';
import { WeightTrackerCard } from './weight-tracker/WeightTrackerCard';

/** What draws each kind of card. */
export const cardViews: { [Kind in Card['kind']]: ComponentType<{ card: CardOf<Kind> }> } = {
  exercise: ExerciseCard,
  method: MethodCard,
  rpe: RpeInfoCard,
  rest: RestCard,
  countdown: CountdownCard,
  preview: GroupPreviewCard,
  benchmarkTime: BenchmarkTimeCard,
  benchmarkReps: BenchmarkRepsCard,
  rounds: RoundsCompletedCard,
  finisherChoice: SelectFinisherCard,
  weightTracker: WeightTrackerCard,
  swap: SwapExerciseCard,
  pause: PauseCard,
  quit: QuitWorkoutCard,
};
