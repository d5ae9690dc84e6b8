/*
 * Ties a member's part in a competition to the workouts that it puts into her planner. A wish is
 * checked first, then the registration is stored or altered, and then its workouts are planned
 * under its id, which links the two lists from then on. When she changes or leaves, undone
 * workouts go and completed ones keep that id. A refusal is thrown as an HTTP error before the
 * state is touched. Some functions replace a list instead of editing it, so read the lists from
 * the state again after a call.
 */
import { HTTPException } from 'hono/http-exception';
import { addDays, day, daysBetween, laterOf } from '../days';
import { type Planned, plan } from '../planner/planned';
import { type MemberProgram, pauseProgram, resumeProgram } from '../programs/memberPrograms';
import { competitionOf, findSubChallenge } from './challenges';
import { releaseDay } from './competition';
import { mayJoin } from './joining';
import type { Standing } from './standings';

/** A member's part in a competition. She takes part in one at a time. */
export type CompetitionRegistration = {
  id: number;
  member: number;
  sub: number;
  difficulty: string;
  /**
   * Absent when no optional workout was chosen; shownCompetition turns that into null.
   */
  answer?: string;
};

export type CompetitionWish = {
  competition_challenge: number;
  difficulty: string;
  optional_workout_type?: string;
  to_move_user_guide_workouts?: boolean;
};

type State = {
  planner: Planned[];
  memberPrograms: MemberProgram[];
  competitionRegistrations: CompetitionRegistration[];
  standings: Standing[];
};

/** What is asked for, unless it is not offered so. */
function asked(
  state: State,
  member: number,
  { competition_challenge: id, difficulty, ...wish }: CompetitionWish,
) {
  const sub = findSubChallenge(id);
  const competition = competitionOf(id);
  if (!competition || !sub?.record.registration_open || !mayJoin(state, member, competition.id)) {
    refuse('This challenge is closed.');
  }
  if (!sub?.record.difficulties.includes(difficulty)) refuse('This level is not offered.');
  // The answer key is there even when its value is undefined, so Object.assign in change wipes an
  // answer that belonged to the former choice.
  return { sub: id, difficulty, answer: wish.optional_workout_type };
}

/**
 * The return type never lets the compiler treat what follows a call as unreachable.
 */
function refuse(reason: string): never {
  throw new HTTPException(400, {
    res: Response.json({ non_field_errors: [reason] }, { status: 400 }),
  });
}

export function register(state: State, member: number, wish: CompetitionWish) {
  if (state.competitionRegistrations.some((one) => one.member === member)) {
    refuse('User is already is registered to competition challenge');
  }
  // Counts on from the planner, not from the registrations, because completed workouts of a member
  // who left still carry their id there. Without any the result is 801; with 804 as the highest it
  // is 805.
  const id = Math.max(800, ...state.planner.map(({ competition = 0 }) => competition)) + 1;
  // A refused wish throws inside this literal, so nothing has been pushed by then.
  const registration = { id, member, ...asked(state, member, wish) };
  state.competitionRegistrations.push(registration);
  const [first, last] = planWorkouts(state, registration);

  if (wish.to_move_user_guide_workouts) {
    // Once a competition has begun, its first day lies in the past, and the pause starts today.
    const from = laterOf(first, day());
    // Whole weeks that reach past the last workout: 25 days between give floor(3.57) + 1 = 4, so
    // the pause runs until 28 days after its start. 0 days still give one week.
    const weeks = Math.floor(daysBetween(from, last) / 7) + 1;
    pauseProgram(state, member, { challenge: registration, from, until: addDays(from, 7 * weeks) });
  }
  return registration;
}

/** Moves a registration to another part of a competition. What she has done stays hers. */
export function change(state: State, registration: CompetitionRegistration, wish: CompetitionWish) {
  Object.assign(registration, asked(state, registration.member, wish));
  // Has to come before the planning: the id stays the same, so the other way round the new
  // workouts would be dropped too.
  removeUndone(state, registration);
  planWorkouts(state, registration);
  return registration;
}

export function unregister(state: State, left: CompetitionRegistration) {
  // Compared by identity, so this needs the stored object and not a copy of it.
  state.competitionRegistrations = state.competitionRegistrations.filter((one) => one !== left);
  removeUndone(state, left);
  resumeProgram(state, left);
}

/** Gives the days of the first and the last workout. */
function planWorkouts(state: State, { id, member, sub, answer }: CompetitionRegistration) {
  // Here from is a number of days counted from today, not a date.
  const start = addDays(day(), competitionOf(sub)?.from ?? 0);
  const workouts = findSubChallenge(sub)?.workoutsOf(answer) ?? [];
  for (const [place, workout] of workouts.entries()) {
    plan(state.planner, {
      member,
      workoutId: workout.id,
      date: addDays(start, releaseDay(place)),
      is_competition_challenge_workout: true,
      competition: id,
    });
  }
  return [start, addDays(start, releaseDay(workouts.length - 1))] as const;
}

function removeUndone(state: State, { id }: CompetitionRegistration) {
  // Workouts outside competitions have no id here, differ from any registration and so stay.
  state.planner = state.planner.filter(
    ({ competition, completed }) => competition !== id || completed,
  );
}

/** The workouts of a registration as they are now: what she did for a former choice is history. */
export const workoutsIn = (planner: Planned[], { id, sub, answer }: CompetitionRegistration) => {
  const current = new Set(
    findSubChallenge(sub)
      ?.workoutsOf(answer)
      .map((workout) => workout.id),
  );
  // The filter makes a new array, so sorting leaves the order of the planner alone.
  return planner
    .filter(({ competition, workoutId }) => competition === id && current.has(workoutId))
    .sort((one, other) => one.workoutId - other.workoutId);
};

/** A registration as the REST API shows it. */
export function shownCompetition({ id, sub, difficulty, answer }: CompetitionRegistration) {
  const found = findSubChallenge(sub);
  if (!found) throw new Error(`There is no sub-challenge ${sub}.`);
  const { name, image, description, trainers } = found.record;
  return {
    id,
    competition_challenge: { id: sub, name, image, description },
    trainer: trainers[0],
    difficulty,
    optional_workout_type: answer ?? null,
    optional_preferences: found.preferenceOf(answer) ?? null,
  };
}

/** Whether a workout that she has done was the last one of her competition. */
export const isLastOfCompetition = (state: State, { competition, workoutId }: Planned) => {
  const registration = state.competitionRegistrations.find(({ id }) => id === competition);
  // The highest workout id counts as the last one, whatever the dates in the planner say.
  return (
    registration !== undefined &&
    workoutsIn(state.planner, registration).at(-1)?.workoutId === workoutId
  );
};
