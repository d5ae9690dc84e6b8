import { findCompetitionWorkout } from '../challenges/challenges';
import { findChallengeWorkout } from '../guide-challenges/guideChallenges';
import { findProgramWorkout } from '../programs/programs';
import { catalogue } from './catalogue';
import { collections } from './collections';

const known = new Map(
  [...collections, ...catalogue]
    .flatMap((workout) => [workout, ...(workout.children ?? [])])
    .map((one) => [one.id, one]),
);

/** A workout of the catalogue, of a program, or of a challenge. */
export const findWorkout = (id: number) =>
  known.get(id) ?? findProgramWorkout(id) ?? findChallengeWorkout(id) ?? findCompetitionWorkout(id);
