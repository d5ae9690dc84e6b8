/*
 * Works out whether a member has joined, quit or completed a challenge, and records it in the
 * standings. A challenge with a goal is measured by the workouts done between its dates, one
 * without by the planned workouts of her registration. statusOf derives the badge on each call
 * until newlyCompleted stores the moment in completedAt; from then on that entry decides. Asking
 * for what is new therefore writes to the data, and a second call does not repeat it.
 */
import { timeNow } from '../clock';
import type { Data } from '../features';
import { doneBy } from '../planner/completion';
import { challenges, datesOf, findChallenge } from './challenges';
import { mayJoin, standingOf } from './joining';
import { workoutsIn } from './registrations';

/** Where a member is in a challenge. */
export type Standing = {
  member: number;
  challenge: string;
  isSubscribed: boolean;
  hasQuit: boolean;
  /** Since when she knows that she has its badge. */
  completedAt?: string;
};

const MEMBER = 1204;
/**
 * firstStandings spreads this into new objects on each call, so a completedAt written later stays
 * within one set of data.
 */
const joined = { member: MEMBER, isSubscribed: true, hasQuit: false };

/** She takes part in both that run, and has finished three of last year. */
export const firstStandings = (): Standing[] => [
  { ...joined, challenge: 'spring-forward', completedAt: '2025-04-27T17:10:00.000Z' },
  { ...joined, challenge: 'summer-of-steps', completedAt: '2025-07-31T06:45:00.000Z' },
  { ...joined, challenge: 'cosy-core', completedAt: '2025-11-30T18:20:00.000Z' },
  { ...joined, challenge: 'stronger-together' },
  { ...joined, challenge: 'new-year-strong' },
];

function isDone(data: Data, member: number, id: string) {
  const challenge = findChallenge(id);
  if (!challenge) return false;
  if (challenge.goal) {
    const { startDate, endDate } = datesOf(challenge);
    // Both ends count, so a workout at exactly startDate or endDate is included.
    const done = doneBy(data, member).filter(({ at }) => at >= startDate && at <= endDate);
    return done.length >= challenge.goal;
  }
  // A member has one registration at a time, so it may belong to another competition; then nothing
  // is found and the challenge is not done.
  const registration = data.competitionRegistrations.find(
    (one) => one.member === member && challenge.subs?.some(({ record }) => record.id === one.sub),
  );
  return (
    registration !== undefined &&
    workoutsIn(data.planner, registration).every(({ completed }) => completed)
  );
}

export function statusOf(data: Data, member: number, id: string) {
  const standing = standingOf(data, member, id);
  const isSubscribed = standing?.isSubscribed ?? false;
  // A stored completedAt outlasts later changes to the planner, but the badge shows only while she
  // is subscribed.
  return {
    isSubscribed,
    hasQuit: standing?.hasQuit ?? false,
    isBadgeEarned: isSubscribed && (!!standing?.completedAt || isDone(data, member, id)),
  };
}

/** What she has completed since she last asked: each challenge is told once. */
export function newlyCompleted(data: Data, member: number) {
  const badgeEarnedAt = new Date(timeNow()).toISOString();
  return challenges.flatMap(({ id, name }) => {
    const standing = standingOf(data, member, id);
    if (!standing || standing.completedAt || !statusOf(data, member, id).isBadgeEarned) return [];
    // Lasts only if standingOf hands out the stored object, not a copy. The status has to be read
    // before this line, since completedAt alone would make the badge earned.
    standing.completedAt = badgeEarnedAt;
    return { challengeId: id, challengeName: name, badgeEarnedAt };
  });
}

/** Gives whether that was possible. */
export function setSubscribed(data: Data, member: number, id: string, isSubscribed: boolean) {
  // The rule for joining is not asked when she leaves, so she can quit a challenge that she could
  // no longer enter.
  if (!findChallenge(id) || (isSubscribed && !mayJoin(data, member, id))) return false;
  const standing = standingOf(data, member, id);
  // The old entry is spread first, so completedAt survives quitting and the badge is back when she
  // joins again. Without an old entry a new one is made, even for quitting.
  data.standings = [
    ...data.standings.filter((one) => one !== standing),
    { ...standing, member, challenge: id, isSubscribed, hasQuit: !isSubscribed },
  ];
  return true;
}
