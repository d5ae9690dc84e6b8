import type { ComponentType } from 'react';
import type { Card, CardOf } from '../rules/DeckModel';
import { CountdownCard } from './countdown/CountdownCard';
import { ExerciseCard } from './exercise/ExerciseCard';
import { MethodCard } from './exercise/MethodCard';
import { PlainCard } from './PlainCard';
import { PauseCard } from './pause/PauseCard';
import { GroupPreviewCard } from './preview/GroupPreviewCard';
import { QuitWorkoutCard } from './quit/QuitWorkoutCard';
import { RestCard } from './rest/RestCard';

/** What draws each kind of card. */
export const cardViews: { [Kind in Card['kind']]: ComponentType<{ card: CardOf<Kind> }> } = {
  exercise: ExerciseCard,
  method: MethodCard,
  rpe: PlainCard,
  rest: RestCard,
  countdown: CountdownCard,
  preview: GroupPreviewCard,
  benchmarkTime: PlainCard,
  benchmarkReps: PlainCard,
  rounds: PlainCard,
  finisherChoice: PlainCard,
  weightTracker: PlainCard,
  swap: PlainCard,
  pause: PauseCard,
  quit: QuitWorkoutCard,
};
