import type { MethodCardModel } from '../../rules/DeckModel';
import { CardFrame } from '../CardFrame';
import { ExerciseMethod } from './ExerciseMethod';

/** Explains an exercise. */
export const MethodCard = ({ card }: { card: MethodCardModel }) => (
  <CardFrame testID="methodTestID" isScrolled>
    <ExerciseMethod {...card} />
  </CardFrame>
);
