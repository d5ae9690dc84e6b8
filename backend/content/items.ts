/*
 * Builds the items that sections and pages list, in three forms. `named` gives only kind and id,
 * `told` takes that same item and adds a summary fetched by kind, and `own` makes a card that
 * refers to no backend record. The summaries use the snake_case names of `BackendItemData` in the
 * schema.
 */
import type { Context } from 'hono';
import type { Workout } from '../../src/workout/types';
import { competitionOf, findSubChallenge } from '../challenges/challenges';
import { type Env, signedIn } from '../feature';
import { findGuideChallenge } from '../guide-challenges/guideChallenges';
import { findProgram } from '../programs/programs';
import { findWorkout } from '../workouts/findWorkout';

type Kind =
  | 'StandardWorkout'
  | 'VideoWorkout'
  | 'LiveWorkout'
  | 'Guide'
  | 'GuideChallenge'
  | 'CompetitionChallenge'
  | 'MultiDayChallenge';

/**
 * `type` names the action and the other keys are its arguments. A key reaches a client only if
 * `ClickAction` in the schema has a field of that name.
 */
export type Action = { type: string } & Record<string, string | number>;

type More = {
  isEnabled?: boolean;
  featuredIcon?: { bgColor: string; fillColor: string; icon: string };
};

/**
 * The whole trainer is reduced to an id, and children pass through the same function, so a
 * collection nests summaries as deep as its workouts do.
 */
const workoutSummary = ({ children, trainer, ...workout }: Workout): object => ({
  ...workout,
  trainer_id: trainer?.id,
  // Left as a function, which GraphQL calls with the request context. The item around it may be
  // built once and shared, and still answers for the member who asks.
  is_favourite: (_: never, c: Context<Env>) => signedIn(c).favourite_workouts.includes(workout.id),
  children: children?.map(workoutSummary),
});

/**
 * An unknown id gives undefined. An absent trainer becomes an empty list that `flatMap` removes,
 * so trainer 5 without a second one gives `[5]`.
 */
function programSummary(id: number) {
  const { guide } = findProgram(id) ?? {};
  return (
    guide && {
      id,
      name: guide.name,
      image: guide.image,
      trainer_ids: [guide.trainer, guide.secondary_trainer].flatMap((trainer) => trainer?.id ?? []),
      duration_weeks: guide.program_duration,
      duration_workouts: guide.time_per_workout,
    }
  );
}

function challengeSummary(id: number) {
  const { challenge } = findGuideChallenge(id) ?? {};
  return (
    challenge && {
      id,
      name: challenge.name,
      image: challenge.image,
      trainer_ids: challenge.trainers.map((trainer) => trainer.id),
      duration_weeks: challenge.duration_weeks,
      duration_workouts: challenge.duration_workouts,
      workout_frequency: challenge.workout_frequency,
    }
  );
}

/**
 * The id is that of the sub-challenge: picture and trainers come from its own record, but the name
 * from the competition it belongs to.
 */
function competitionSummary(id: number) {
  const { record } = findSubChallenge(id) ?? {};
  return (
    record && {
      id,
      name: competitionOf(id)?.name,
      image: record.image,
      trainer_ids: record.trainers.map((trainer) => trainer.id),
    }
  );
}

function summary(kind: Kind, id: number) {
  if (kind === 'Guide') return programSummary(id);
  if (kind === 'GuideChallenge') return challengeSummary(id);
  if (kind === 'CompetitionChallenge') return competitionSummary(id);
  // The four remaining kinds, `MultiDayChallenge` among them, are looked up as workouts.
  const workout = findWorkout(id);
  return workout && workoutSummary(workout);
}

/** An item that the app has to look up by itself. */
export const named = (kind: Kind, id: number, more: More = {}) => ({
  id: `${kind}-${id}`,
  isEnabled: true,
  type: 'django-content-item',
  djangoItem: { djangoItemType: kind, djangoItemId: String(id) },
  ...more,
});

/** An item with all that is drawn of it. */
export function told(kind: Kind, id: number, more: More = {}) {
  const { djangoItem, ...item } = named(kind, id, more);
  return { ...item, djangoItem: { ...djangoItem, djangoItemData: summary(kind, id) } };
}

/**
 * The title also makes the id: "At home" becomes `own-at-home`, so cards with equal titles have
 * equal ids.
 */
type Own = { title: string; subtitle?: string; imageUrl: string; clickAction: Action };

/** An item of the editors' own. */
export const own = (item: Own, more: More = {}) => ({
  id: `own-${item.title.toLowerCase().replaceAll(' ', '-')}`,
  isEnabled: true,
  type: 'custom-content-item',
  customItemType: 'sanity-content-item',
  ...item,
  ...more,
});
