import { timeNow } from '../clock';
import { day } from '../days';
import { type Planned, plan } from './planned';

type State = { planner: Planned[] };

/** Puts a workout that was done outside of the planner into it, each time that it was done. */
export const completeUnplanned = ({ planner }: State, member: number, workoutId: number) =>
  plan(planner, {
    member,
    workoutId,
    date: day(),
    completed: true,
    completed_at: new Date(timeNow()).toISOString(),
  });

export const isCompleted = ({ planner }: State, member: number, workoutId: number) =>
  planner.some(
    (one) =>
      one.member === member && one.workoutId === workoutId && one.completed && !one.restarted,
  );

/** All that she has done, the first workout first. Where only the day is known, it was at noon. */
export const doneBy = ({ planner }: State, member: number) =>
  planner
    .filter((entry) => entry.member === member && entry.completed)
    .map(({ workoutId, completed_at, date }) => ({
      workoutId,
      at: completed_at ?? new Date(`${date}T12:00`).toISOString(),
    }))
    .sort((one, other) => one.at.localeCompare(other.at));
