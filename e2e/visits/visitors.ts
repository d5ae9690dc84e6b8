import type { UserProfile } from '../../backend/members/accounts';
import type { Random } from '../../src/workout/sync/stories/random';
import { getProgram, train, type Wish } from './wishes';

export type Visitor = {
  she: string;
  /** None for a stranger. */
  email?: string;
  profile?: Partial<UserProfile>;
  /** What she has come for. Without a wish she looks around. */
  wish?: (random: Random) => Wish;
};

const MEMBER = 'member@example.com';
const SECOND = 'second@example.com';

const inPounds: Partial<UserProfile> = {
  default_metric_unit: 'IMPERIAL',
  default_unit_type: 'IMPERIAL',
  week_start_day: 7,
};

export const VISITORS: [share: number, visitor: Visitor][] = [
  [30, { she: 'a member in the middle of a program', email: MEMBER }],
  [10, { she: 'a member with pounds, and weeks from Sunday', email: MEMBER, profile: inPounds }],
  [10, { she: 'a member without a program', email: SECOND, profile: { launch_onboarding: false } }],
  [20, { she: 'a member who trains', email: MEMBER, wish: train }],
  [10, { she: 'a member who trains with pounds', email: MEMBER, profile: inPounds, wish: train }],
  [10, { she: 'a new member', email: SECOND, wish: getProgram }],
  [10, { she: 'a stranger', wish: getProgram }],
];

/** A morning, an evening that becomes a Sunday, a Sunday, the last evening of a year. */
export const MOMENTS = [
  '2027-03-03T09:00',
  '2027-03-06T23:40',
  '2027-03-07T11:00',
  '2026-12-31T23:30',
];
