import { HTTPException } from 'hono/http-exception';
import { addDays, day } from '../days';
import { type Planned, plan, shown } from '../planner/planned';
import type { Phase } from './phases';
import { findProgram } from './programs';

/** The program that a member follows. She has one at a time. */
export type MemberProgram = {
  id: number;
  member: number;
  program: number;
  difficulty: string;
  workout_frequency: string;
  ppn_trimester: string | null;
  /** The last week that is in her planner. */
  max_week_number: number;
  phasesPlanned: number;
  withOptionalPhase: boolean;
};

export type ProgramChoice = {
  guide: number;
  start_date: string;
  workout_frequency?: string;
  difficulty?: string;
  ppn_trimester?: string;
  /** The workout that she wants to begin with. */
  next_workout?: number;
  set_optional_phase?: boolean;
};

type State = { planner: Planned[]; memberPrograms: MemberProgram[] };

/** The days of a week on which she trains, counted from the first. */
const PATTERNS: Record<number, number[]> = { 3: [0, 2, 4], 4: [0, 1, 3, 5], 5: [0, 1, 2, 4, 5] };

const isHers = (phase: Phase, chosen: MemberProgram) =>
  phase.workout_frequency === chosen.workout_frequency &&
  (chosen.ppn_trimester
    ? phase.ppn_trimester === chosen.ppn_trimester
    : phase.difficulty === chosen.difficulty) &&
  (!phase.is_optional || chosen.withOptionalPhase);

/** The workouts of each of her phases. */
function phasesOf(chosen: MemberProgram) {
  const program = findProgram(chosen.program);
  return program?.phases.filter((phase) => isHers(phase, chosen)).map(program.daysOf) ?? [];
}

/** Puts the next phase of her program into her planner, from a day on. */
export function planNextPhase(
  { planner }: State,
  chosen: MemberProgram,
  from: string,
  first?: number,
) {
  const days = phasesOf(chosen)[chosen.phasesPlanned];
  if (!days) return;

  const start = days.findIndex(({ id }) => id === first);
  const perWeek = days.filter(({ parent }) => parent?.id === days[0]?.parent?.id).length;
  const pattern = PATTERNS[perWeek] ?? [0];
  for (const [place, workout] of days.slice(Math.max(0, start)).entries()) {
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
  chosen.max_week_number = days.at(-1)?.parent?.order ?? 0;
  chosen.phasesPlanned += 1;
}

/** Sets a member's program. What was planned of the former one goes; what she has done stays. */
export function chooseProgram(state: State, member: number, choice: ProgramChoice) {
  const program = findProgram(choice.guide);
  const trimester =
    choice.ppn_trimester ?? (choice.difficulty?.startsWith('TRIMESTER') ? choice.difficulty : null);
  const variant = program?.phases.find(
    ({ difficulty, workout_frequency, ppn_trimester }) =>
      (trimester
        ? ppn_trimester === trimester
        : difficulty === (choice.difficulty ?? difficulty)) &&
      workout_frequency === (choice.workout_frequency?.toUpperCase() ?? workout_frequency),
  );
  if (!variant) throw new HTTPException(400, { message: 'This program is not offered that way.' });

  const former = state.memberPrograms.findIndex((chosen) => chosen.member === member);
  if (former >= 0) state.memberPrograms.splice(former, 1);
  state.planner = state.planner.filter(
    (planned) => planned.member !== member || !planned.is_guide_workout || planned.completed,
  );

  const chosen: MemberProgram = {
    id: Math.max(400, ...state.planner.map(({ programOfMember = 0 }) => programOfMember)) + 1,
    member,
    program: choice.guide,
    difficulty: variant.difficulty,
    workout_frequency: variant.workout_frequency,
    ppn_trimester: variant.ppn_trimester,
    max_week_number: 0,
    phasesPlanned: 0,
    withOptionalPhase: choice.set_optional_phase ?? false,
  };
  state.memberPrograms.push(chosen);
  planNextPhase(state, chosen, choice.start_date, choice.next_workout);
  return chosen;
}

export const plannedOf = ({ planner }: State, { id }: MemberProgram) =>
  planner
    .filter(({ programOfMember }) => programOfMember === id)
    .sort((one, other) => one.date.localeCompare(other.date));

/** Whether everything of her program is planned and done. */
export const isFinished = (state: State, chosen: MemberProgram) =>
  chosen.phasesPlanned === phasesOf(chosen).length &&
  plannedOf(state, chosen).every(({ completed, hide_workout }) => completed || hide_workout);

/** A member's program as the REST API shows it. */
export const shownProgram = (state: State, chosen: MemberProgram) => {
  const { id, difficulty, workout_frequency, ppn_trimester, max_week_number } = chosen;
  return {
    id,
    guide: findProgram(chosen.program)?.guide,
    difficulty,
    workout_frequency,
    ppn_trimester,
    max_week_number,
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
