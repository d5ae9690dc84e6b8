import { HTTPException } from 'hono/http-exception';
import type { UserGuideRequest } from '../../src/programs/types';
import { addDays, day, daysBetween, laterOf } from '../days';
import { type Planned, plan, shown } from '../planner/planned';
import { isSameVariant, type Phase } from './phases';
import { findPhase, findProgram } from './programs';

/** The program that a member follows. She has one at a time. */
export type MemberProgram = {
  id: number;
  member: number;
  program: number;
  /** A phase of the level or trimester and the frequency that she has chosen. */
  variant: number;
  phasesPlanned: number;
  /** The day on which the next phase begins. */
  nextPhaseFrom: string;
  withOptionalPhase: boolean;
  /** While she takes part in a challenge. */
  pause?: Pause;
};

/** What a program waits for, from one day until another. */
type Pause = { challenge: object; from: string; until: string };

type State = { planner: Planned[]; memberPrograms: MemberProgram[] };

/** The days of a week on which she trains, counted from the first. */
export const PATTERNS: Record<number, number[]> = {
  3: [0, 2, 4],
  4: [0, 1, 3, 5],
  5: [0, 1, 2, 4, 5],
};

function phasesOf({ program, variant, withOptionalPhase }: MemberProgram) {
  const chosen = findPhase(variant);
  return (findProgram(program)?.phases ?? []).filter(
    (phase) => chosen && isSameVariant(phase, chosen) && (!phase.is_optional || withOptionalPhase),
  );
}

/** The weeks up to the end of what is planned, with those that she has left out. */
function weeksPlanned(chosen: MemberProgram) {
  const last = phasesOf(chosen)[chosen.phasesPlanned - 1]?.phase ?? 0;
  return phasesOf({ ...chosen, withOptionalPhase: true })
    .filter(({ phase }) => phase <= last)
    .reduce((weeks, { week_count }) => weeks + week_count, 0);
}

const workoutsOf = (phase: Phase) => findProgram(Math.floor(phase.id / 1000))?.daysOf(phase) ?? [];

/** Puts the next phase of her program into her planner, from the day on which it begins or a later one. */
export function planNextPhase(
  { planner }: State,
  chosen: MemberProgram,
  from = chosen.nextPhaseFrom,
  first?: number,
) {
  const phase = phasesOf(chosen)[chosen.phasesPlanned];
  if (!phase) return;

  const workouts = workoutsOf(phase);
  const perWeek = workouts.length / phase.week_count;
  const pattern = PATTERNS[perWeek] ?? [0];
  const start = workouts.findIndex(({ id }) => id === first);
  const rest = workouts.slice(Math.max(0, start));
  for (const [place, workout] of rest.entries()) {
    const week = Math.floor(place / perWeek);
    plan(planner, {
      member: chosen.member,
      workoutId: workout.id,
      date: addDays(from, week * 7 + (pattern[place % perWeek] ?? 0)),
      is_guide_workout: true,
      week_number: workout.parent?.order ?? 1,
      parent_workout_name: workout.parent?.name,
      programOfMember: chosen.id,
    });
  }
  chosen.nextPhaseFrom = addDays(from, 7 * Math.ceil(rest.length / perWeek));
  chosen.phasesPlanned += 1;
}

/** Puts all that is left of her program into her planner. */
export function planRest(state: State, chosen: MemberProgram, from?: string) {
  planNextPhase(state, chosen, from);
  while (chosen.phasesPlanned < phasesOf(chosen).length) planNextPhase(state, chosen);
}

/** Sets a member's program. What was planned of the former one goes; what she has done stays. */
export function chooseProgram(state: State, member: number, choice: UserGuideRequest) {
  const program = findProgram(choice.guide);
  const variant = program?.phases.find((phase) => isWanted(phase, choice));
  if (!program || !variant) {
    throw new HTTPException(400, { message: 'This program is not offered that way.' });
  }

  const lastId = Math.max(400, ...state.memberPrograms.map(({ id }) => id));
  const former = state.memberPrograms.findIndex((chosen) => chosen.member === member);
  if (former >= 0) state.memberPrograms.splice(former, 1);
  state.planner = state.planner.filter(
    (planned) => planned.member !== member || !planned.is_guide_workout || planned.completed,
  );

  const chosen: MemberProgram = {
    id: lastId + 1,
    member,
    program: choice.guide,
    variant: variant.id,
    phasesPlanned: 0,
    nextPhaseFrom: choice.start_date,
    withOptionalPhase: choice.set_optional_phase ?? false,
  };
  state.memberPrograms.push(chosen);

  // She may begin anywhere: what comes before her first workout is left out.
  const phases = phasesOf(chosen);
  const isFirst = ({ id }: { id: number }) => id === choice.next_workout;
  const start = phases.findIndex((phase) => workoutsOf(phase).some(isFirst));
  chosen.phasesPlanned = Math.max(0, start);
  planNextPhase(state, chosen, choice.start_date, choice.next_workout);
  // Only phases of one frequency can be added later.
  if (program.guide.is_multiple_frequency) planRest(state, chosen);
  return chosen;
}

function isWanted(phase: Phase, choice: UserGuideRequest) {
  const { difficulty = phase.difficulty, workout_frequency = phase.workout_frequency } = choice;
  const trimester =
    choice.ppn_trimester ?? (difficulty.startsWith('TRIMESTER') ? difficulty : undefined);
  return (
    (trimester ? phase.ppn_trimester === trimester : phase.difficulty === difficulty) &&
    phase.workout_frequency === workout_frequency.toUpperCase()
  );
}

export const plannedOf = ({ planner }: Pick<State, 'planner'>, { id }: MemberProgram) =>
  planner
    .filter(({ programOfMember }) => programOfMember === id)
    .sort((one, other) => one.date.localeCompare(other.date));

/** Moves what is still to do from a day on, and all that is not planned yet. */
export function shiftProgram(state: State, chosen: MemberProgram, from: string, days: number) {
  for (const entry of plannedOf(state, chosen)) {
    if (!entry.completed && entry.date >= from) entry.date = addDays(entry.date, days);
  }
  chosen.nextPhaseFrom = addDays(chosen.nextPhaseFrom, days);
}

/** Her program waits until a challenge is over, and no longer for one before it. */
export function pauseProgram(state: State, member: number, pause: Pause) {
  const chosen = state.memberPrograms.find((one) => one.member === member);
  if (!chosen) return;
  endPause(state, chosen);
  shiftProgram(state, chosen, pause.from, daysBetween(pause.from, pause.until));
  chosen.pause = pause;
}

/** She has left a challenge. A program that waits for it goes on at once. */
export function resumeProgram(state: State, left: object) {
  const chosen = state.memberPrograms.find(({ pause }) => pause?.challenge === left);
  if (chosen) endPause(state, chosen);
}

function endPause(state: State, chosen: MemberProgram) {
  const { pause } = chosen;
  if (!pause) return;
  const from = laterOf(pause.from, day());
  if (from < pause.until) shiftProgram(state, chosen, pause.until, -daysBetween(from, pause.until));
  chosen.pause = undefined;
}

/** Whether everything of her program is planned and done. */
export const isFinished = (state: State, chosen: MemberProgram) =>
  chosen.phasesPlanned === phasesOf(chosen).length &&
  plannedOf(state, chosen).every(({ completed, hide_workout }) => completed || hide_workout);

/** A member's program as the REST API shows it. */
export const shownProgram = (state: State, chosen: MemberProgram) => {
  const variant = findPhase(chosen.variant);
  return {
    id: chosen.id,
    guide: findProgram(chosen.program)?.guide,
    difficulty: variant?.difficulty,
    workout_frequency: variant?.workout_frequency,
    ppn_trimester: variant?.ppn_trimester,
    max_week_number: weeksPlanned(chosen),
    user_workouts: plannedOf(state, chosen).map(shown),
  };
};

/** The week of the first workout that is still to do, or of the last. */
export function currentWeek(state: State, member: number) {
  const chosen = state.memberPrograms.find((one) => one.member === member);
  if (!chosen) return undefined;
  const planned = plannedOf(state, chosen);
  const next = planned.find(({ completed, date }) => !completed && date >= day());
  return (next ?? planned.at(-1))?.week_number;
}
