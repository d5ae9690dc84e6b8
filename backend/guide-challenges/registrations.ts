/*
 * Lets a member join and leave guide challenges, and works out which week she is in. Joining plans
 * one workout per class and marks each with the registration's id; by that mark leaving finds them
 * again. Both put changed lists into the state they are given, so callers must pass the shared
 * object itself and not a copy.
 */
import { HTTPException } from 'hono/http-exception';
import { addDays, day } from '../days';
import { type Planned, plan } from '../planner/planned';
import {
  type MemberProgram,
  PATTERNS,
  pauseProgram,
  resumeProgram,
} from '../programs/memberPrograms';
import { findGuideChallenge } from './guideChallenges';

/** A member's part in a guide challenge. She takes part in one at a time. */
export type Registration = {
  id: number;
  member: number;
  challenge: number;
  difficulty: string | undefined;
  workout_frequency: string;
  start: string;
};

export type RegistrationWish = {
  guide_challenge: number;
  to_move_user_guide_workouts?: boolean;
  start_date?: string;
  difficulty?: string;
  workout_frequency?: string;
};

type State = {
  planner: Planned[];
  memberPrograms: MemberProgram[];
  registrations: Registration[];
};

/** Puts a challenge into a member's planner, in the place of a running one. */
export function join(state: State, member: number, wish: RegistrationWish) {
  const { difficulty, start_date: start = day() } = wish;
  const found = findGuideChallenge(wish.guide_challenge);
  const workout_frequency = wish.workout_frequency ?? found?.challenge.workout_frequency ?? '';
  const workouts = found?.workoutsOf(difficulty, workout_frequency);
  // The refusal comes before any change, so a wish that cannot be met leaves the running challenge
  // as it is.
  if (!found || !workouts) {
    throw new HTTPException(400, { message: 'This challenge is not offered that way.' });
  }

  const running = state.registrations.find((one) => one.member === member);
  if (running) leave(state, running);
  const { id: challenge, duration_weeks } = found.challenge;
  // Completed workouts keep the id of a registration that is gone. Counting those ids too keeps a
  // new registration from taking such workouts for its own. With no higher id around, the first
  // one is 601.
  const known = state.planner.map(({ registration = 0 }) => registration);
  const id = Math.max(600, ...known, ...state.registrations.map((one) => one.id)) + 1;
  const perWeek = workouts.length / duration_weeks;
  for (const [place, workout] of workouts.entries()) {
    // Twelve classes in 4 weeks make 3 a week. Place 7 then lies 14 days after the start, plus the
    // second entry of the pattern for three days.
    const days = 7 * Math.floor(place / perWeek) + (PATTERNS[perWeek]?.[place % perWeek] ?? 0);
    plan(state.planner, {
      member,
      workoutId: workout.id,
      date: addDays(start, days),
      is_guide_challenge_workout: true,
      registration: id,
    });
  }
  const joined = { id, member, challenge, difficulty, workout_frequency, start };
  state.registrations.push(joined);
  if (wish.to_move_user_guide_workouts) {
    const until = addDays(start, 7 * duration_weeks);
    pauseProgram(state, member, { challenge: joined, from: start, until });
  }
  return joined;
}

/** What she has done stays in her planner. */
export function leave(state: State, left: Registration) {
  // This compares objects, not ids, so the caller must pass the very registration that is in the
  // list.
  state.registrations = state.registrations.filter((one) => one !== left);
  state.planner = state.planner.filter(
    ({ registration, completed }) => registration !== left.id || completed,
  );
  resumeProgram(state, left);
}

/** A registration as the REST API shows it. */
export function shownRegistration({ id, challenge, start, ...chosen }: Registration) {
  const found = findGuideChallenge(challenge)?.challenge;
  // Eight days after the start this is floor(8 / 7) + 1 = 2. The limits below show week 1 before a
  // start that is still to come, and the last week once the challenge is over.
  const week = Math.floor((Date.parse(day()) - Date.parse(start)) / (7 * 86_400_000)) + 1;
  return {
    id,
    guide_challenge: found,
    difficulties: chosen.difficulty ? [chosen.difficulty] : found?.difficulties,
    workout_frequency: chosen.workout_frequency,
    current_week: Math.min(Math.max(week, 1), found?.duration_weeks ?? 1),
  };
}
