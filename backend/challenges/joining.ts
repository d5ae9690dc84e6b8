import { timeNow } from '../clock';
import { datesOf, findChallenge } from './challenges';
import type { Standing } from './standings';

type Standings = { standings: Standing[] };

export const standingOf = ({ standings }: Standings, member: number, id: string) =>
  standings.find((one) => one.member === member && one.challenge === id);

/** Late ones may join for a while. Whoever has left a running challenge can't come back. */
export function mayJoin(data: Standings, member: number, id: string) {
  const challenge = findChallenge(id);
  if (!challenge) return false;
  const { startDate, registrationEndDate } = datesOf(challenge);
  const now = new Date(timeNow()).toISOString();
  const hasQuit = standingOf(data, member, id)?.hasQuit ?? false;
  return now <= registrationEndDate && !(hasQuit && now >= startDate);
}
