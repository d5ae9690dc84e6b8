import { type CompetitionRegistration, register } from '../challenges/registrations';
import { firstStandings } from '../challenges/standings';
import { addDays, day, mondayOf, weekday } from '../days';
import { join, type Registration } from '../guide-challenges/registrations';
import {
  chooseProgram,
  type MemberProgram,
  planNextPhase,
  plannedOf,
} from '../programs/memberPrograms';
import { type Planned, plan } from './planned';

const MEMBER = 1204;
const WEEKS_DONE = 4;
/** She trains on days 0, 1, 3 and 5 of her program's weeks. By weekday: which of them is today. */
const DAYS_INTO_WEEK = [0, 1, 3, 3, 5, 5, 0];
/** She has taken one of the last two workouts of this week out of the planner, and one of the next. */
const LAST_OF_WEEK = [18, 19];
const HIDDEN = 21;

/** She began in the autumn of last year, and then had better things to do. */
const FIRST_TRY = ['10-06', '10-08'];

const at = (date: string, time: string) => new Date(`${date}T${time}`).toISOString();
const done = (date: string, time = '18:42:10') => ({
  completed: true,
  completed_at: at(date, time),
  completion_type: 'workout_complete' as const,
});

/**
 * The member in the middle of a program and of a guide challenge: four weeks are done, and today there is something to do.
 * She has trained this morning and in the month before, so that her stats are never empty.
 */
export function firstPlanner(today = day()) {
  const state = {
    planner: [] as Planned[],
    memberPrograms: [] as MemberProgram[],
    registrations: [] as Registration[],
    competitionRegistrations: [] as CompetitionRegistration[],
    standings: firstStandings(),
  };
  const start = addDays(today, -7 * WEEKS_DONE - (DAYS_INTO_WEEK[weekday(today)] ?? 0));
  const program = chooseProgram(state, MEMBER, {
    guide: 11,
    start_date: start,
    difficulty: 'INTERMEDIATE',
    workout_frequency: 'FOUR_TIMES_PER_WEEK',
  });
  planNextPhase(state, program);

  plan(state.planner, { member: MEMBER, workoutId: 2201, date: start });
  plan(state.planner, { member: MEMBER, workoutId: 2202, date: start });
  plan(state.planner, { member: MEMBER, workoutId: 2201, date: addDays(today, 2) });

  join(state, MEMBER, { guide_challenge: 31, start_date: addDays(today, -8) });

  register(state, MEMBER, {
    competition_challenge: 4102,
    difficulty: 'INTERMEDIATE',
    optional_workout_type: 'CARDIO',
  });

  const ofProgram = plannedOf(state, program);
  const notToday = LAST_OF_WEEK.findLast((place) => ofProgram[place]?.date !== today) ?? HIDDEN;
  for (const place of [notToday, HIDDEN]) {
    Object.assign(ofProgram[place] ?? {}, { hide_workout: true });
  }
  const missed = [
    ofProgram.findLast(({ date }) => date < mondayOf(today)),
    state.planner.findLast(({ competition, date }) => competition && date < today),
  ];
  for (const planned of state.planner) {
    if (planned.date >= today || planned.hide_workout || missed.includes(planned)) continue;
    Object.assign(planned, done(planned.date));
  }

  plan(state.planner, { member: MEMBER, workoutId: 2401, date: addDays(today, 1) });
  plan(state.planner, { member: MEMBER, workoutId: 2503, date: addDays(today, 3) });
  plan(state.planner, { member: MEMBER, workoutId: 2302, date: today });
  plan(state.planner, { member: MEMBER, workoutId: 2202, date: today });
  const stretch = { member: MEMBER, workoutId: 2734 };
  plan(state.planner, { ...stretch, date: today, ...done(today, '07:05:00') });
  const before = addDays(start, -7);
  plan(state.planner, { ...stretch, date: before, ...done(before) });
  for (const monthAndDay of FIRST_TRY) {
    const date = `${Number(today.slice(0, 4)) - 1}-${monthAndDay}`;
    plan(state.planner, { member: MEMBER, workoutId: 2202, date, ...done(date) });
  }
  return state;
}
