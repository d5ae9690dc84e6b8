import type { Data } from '../features';
import { badgeMedia } from '../media/badge';
import { type BadgeInfo, badges } from './catalogue';
import { moments } from './measures';

/** A badge that a member has seen in the app's modal. */
export type Presented = { member: number; badge: string; at: string };

/** How far she is with a badge. */
function progressOf(
  data: Data,
  member: number,
  { id, measure, required, isRepeatable }: BadgeInfo,
) {
  const all = moments(data, member, measure);
  const times = Math.floor(all.length / required);
  return {
    isEarned: times > 0,
    earnedAt: all[required - 1] ?? null,
    earnedCount: isRepeatable ? times : Math.min(times, 1),
    lastReEarnedAt: (isRepeatable && times > 1 && all[times * required - 1]) || null,
    progress: { requiredTotal: required, current: Math.min(all.length, required) },
    presentedAt:
      data.presented.find((one) => one.member === member && one.badge === id)?.at ?? null,
  };
}

/** A badge as a member sees it. */
export function shownBadge(data: Data, member: number, badge: BadgeInfo) {
  const { presentedAt, ...userData } = progressOf(data, member, badge);
  const { unit, dashboardReward = false, prize = null } = badge;
  return {
    id: badge.id,
    title: badge.title,
    description: `<p>${badge.about}</p>`,
    earnedDescription: `<p>${badge.praise}</p>`,
    ...badgeMedia(badge),
    isProgression: badge.required > 1,
    progressionText: unit ? `[currentProgressCount] of [requiredProgressCount] ${unit}` : null,
    dashboardReward,
    isEnabled: true,
    isChallenge: false,
    challenge: null,
    prize,
    userData: { ...userData, presentedAt, isPresented: presentedAt !== null },
    conditionSet: null,
  };
}

export const badgesFor = (data: Data, member: number) =>
  badges.map((badge, order) => ({ ...shownBadge(data, member, badge), order }));

/** What she has earned and not yet seen. */
export const newBadges = (data: Data, member: number) =>
  badgesFor(data, member).filter(({ userData }) => userData.isEarned && !userData.isPresented);

/** All that members have earned before the first day was seen long ago. */
export function presentAll(data: Data) {
  for (const { profile } of data.members.accounts) {
    const seen = newBadges(data, profile.id).map(({ id, userData }) => ({
      member: profile.id,
      badge: id,
      at: userData.earnedAt ?? profile.date_joined,
    }));
    data.presented.push(...seen);
  }
  return data;
}
