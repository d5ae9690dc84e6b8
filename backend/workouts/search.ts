/*
 * Finds a text in the names of four kinds of records and of their trainers, and returns one flat
 * list in a fixed order, without ranking. Each source is first brought into a shape with `name`
 * and `trainer`, then filtered, and only then are the trainers replaced by ids, because the filter
 * still needs their names. Parts of a challenge carry its name in front of their own, so a search
 * for the challenge finds them all.
 */
import { challenges } from '../challenges/challenges';
import { guideChallenges } from '../guide-challenges/guideChallenges';
import { programs } from '../programs/programs';
import { catalogue } from './catalogue';
import { collections } from './collections';
import { listed } from './workout';

type Trainer = { id: number; first_name?: string | null };
type Found = { name?: string; trainer?: Trainer | null; secondary_trainer?: Trainer | null };

/**
 * Only the query is trimmed, so " YOGA " finds "Morning yoga". A query that is empty after
 * trimming is in every text, and so matches each record that has a name.
 */
const has = (text: string, query: string) =>
  text.toLowerCase().includes(query.trim().toLowerCase());

/** Whether its name has the text, or its trainer's. */
export const matches = (query: string) => (one: Found) =>
  [one.name, one.trainer?.first_name, one.secondary_trainer?.first_name].some(
    (text) => text && has(text, query),
  );

/** A result names its trainers by their ids. */
const resultOf = <Record extends Found>({ trainer, secondary_trainer, ...found }: Record) => ({
  ...found,
  trainer_id: trainer?.id ?? null,
  secondary_trainer_id: secondary_trainer?.id ?? null,
});

/** Programs, challenges and workouts, each with the type that tells them apart. */
export const search = (query: string) => [
  ...programs
    .map(({ guide }) => guide)
    .filter(matches(query))
    .map((guide) => ({ ...resultOf(guide), type: 'workout_guide' })),
  ...guideChallenges
    .map(({ challenge }) => ({ ...challenge, trainer: challenge.trainers[0] }))
    .filter(matches(query))
    .map(({ trainers: _trainers, ...challenge }) => ({
      ...resultOf(challenge),
      type: 'guide_challenge',
    })),
  ...challenges
    .flatMap(({ name, subs = [] }) =>
      subs.map(({ record }) => ({
        id: record.id,
        name: `${name}: ${record.name}`,
        image: record.image,
        trainer: record.trainers[0],
      })),
    )
    .filter(matches(query))
    .map((challenge) => ({ ...resultOf(challenge), type: 'competition_challenge' })),
  ...[...collections, ...catalogue]
    .filter(matches(query))
    .map((workout) => ({ ...resultOf(listed(workout)), type: 'workout' })),
];
