import { day } from '../days';
import type { Planned } from './planned';

/** A workout that was done outside of the planner. */
export type Completion = {
  member: number;
  workoutId: number;
  date: string;
  exercises: number[];
  /** She started the workout anew, so that it can be done again on the same day. */
  restarted: boolean;
};

/** A request that comes again after a lost answer finds the workout done, and adds nothing. */
export function completeUnplanned(
  completions: Completion[],
  member: number,
  workoutId: number,
  exercises: number[],
) {
  const date = day();
  const known = completions.find(
    (one) =>
      one.member === member && one.workoutId === workoutId && one.date === date && !one.restarted,
  );
  if (!known) completions.push({ member, workoutId, date, exercises, restarted: false });
}

type Done = { completions: Completion[]; planner: Planned[] };

export const isCompleted = ({ completions, planner }: Done, member: number, workoutId: number) =>
  [
    ...completions.filter(({ restarted }) => !restarted),
    ...planner.filter(({ completed }) => completed),
  ].some((one) => one.member === member && one.workoutId === workoutId);

const noon = (date: string) => new Date(`${date}T12:00`).toISOString();

/** All that she has done, the first workout first. Where only the day is known, it was at noon. */
export const doneBy = ({ completions, planner }: Done, member: number) =>
  [
    ...completions.map(({ date, ...done }) => ({ ...done, at: noon(date) })),
    ...planner
      .filter(({ completed }) => completed)
      .map(({ completed_at, date, ...done }) => ({ ...done, at: completed_at ?? noon(date) })),
  ]
    .filter((done) => done.member === member)
    .map(({ workoutId, at }) => ({ workoutId, at }))
    .sort((one, other) => one.at.localeCompare(other.at));
