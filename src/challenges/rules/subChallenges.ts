import type {
  ChallengeGoal,
  ChallengeTrainer,
  CompetitionChallengeRegistration,
  SubChallenge,
} from '../types';

/** Each record the first time that it comes. */
function distinct<Item extends { id: number }>(items: (Item | null | undefined)[]) {
  const known = new Map<number, Item>();
  for (const item of items) if (item && !known.has(item.id)) known.set(item.id, item);
  return [...known.values()];
}

/** Of a part of a competition only the first trainer counts. */
const trainerOf = ({ trainers }: SubChallenge) => trainers?.[0];

/** Who still takes members in. */
export const trainersOffered = (subChallenges: SubChallenge[]): ChallengeTrainer[] =>
  distinct(subChallenges.filter((one) => one.registration_open).map(trainerOf));

/** What she can aim at with a trainer, in the order of the alphabet; capitals come first. */
export const goalsOffered = (subChallenges: SubChallenge[], trainer: ChallengeTrainer) =>
  distinct(
    subChallenges
      .filter((one) => trainerOf(one)?.id === trainer.id)
      .map(({ goal }): ChallengeGoal | null | undefined => goal),
  ).sort(({ title: one }, { title: other }) => (one < other ? -1 : Number(one > other)));

export const findSubChallenge = (
  subChallenges: SubChallenge[],
  trainer: ChallengeTrainer,
  goal: ChallengeGoal,
) => subChallenges.find((one) => trainerOf(one)?.id === trainer.id && one.goal?.id === goal.id);

/** The part of a competition that a registration is for. */
export const subChallengeOf = (
  subChallenges?: SubChallenge[] | null,
  registration?: CompetitionChallengeRegistration | null,
) => subChallenges?.find(({ id }) => id === registration?.competition_challenge.id);

/** The answer that she gave when she joined. */
export const chosenOption = (
  subChallenge?: SubChallenge,
  registration?: CompetitionChallengeRegistration | null,
) =>
  subChallenge?.optional_metadata_workouts?.options?.find(
    ({ value }) => value.toLowerCase() === registration?.optional_workout_type?.toLowerCase(),
  );
