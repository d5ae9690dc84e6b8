import { addDays, day, weekday } from '../days';
import {
  chooseProgram,
  type MemberProgram,
  planNextPhase,
  plannedOf,
} from '../programs/memberPrograms';
import { type Planned, plan } from './planned';

const MEMBER = 1204;
const WEEKS_DONE = 4;
const MISSED = 6;
/** She trains on days 0, 1, 3 and 5 of her program's weeks. By weekday: which of them is today. */
const DAYS_INTO_WEEK = [0, 1, 3, 3, 5, 5, 0];

const at = (date: string, time: string) => new Date(`${date}T${time}`).toISOString();

/** The member in the middle of a program: four weeks are done, and today there is something to do. */
export function firstPlanner(today = day()) {
  const state = { planner: [] as Planned[], memberPrograms: [] as MemberProgram[] };
  const start = addDays(today, -7 * WEEKS_DONE - (DAYS_INTO_WEEK[weekday(today)] ?? 0));
  const program = chooseProgram(state, MEMBER, {
    guide: 11,
    start_date: start,
    difficulty: 'INTERMEDIATE',
    workout_frequency: 'FOUR_TIMES_PER_WEEK',
  });
  planNextPhase(state, program, addDays(start, 7 * WEEKS_DONE));

  const test = plan(state.planner, { member: MEMBER, workoutId: 2201, date: start });
  plan(state.planner, {
    member: MEMBER,
    workoutId: 2201,
    date: addDays(today, 2),
    benchmark_comparison_id: test.id,
  });

  for (const [place, planned] of [...plannedOf(state, program), test].entries()) {
    if (planned.date >= today || place === MISSED) continue;
    planned.completed = true;
    planned.completed_at = at(planned.date, '18:42:10');
    planned.completion_type = 'workout_complete';
  }

  plan(state.planner, { member: MEMBER, workoutId: 2401, date: addDays(today, 1) });
  plan(state.planner, { member: MEMBER, workoutId: 2503, date: addDays(today, 3) });
  plan(state.planner, { member: MEMBER, workoutId: 2302, date: today });
  return state;
}
