import type { Context } from 'hono';
import { timeNow } from '../clock';
import { type Env, type Feature, signedIn } from '../feature';
import { badgesFor, newBadges } from './badges';
import { badges, categories } from './catalogue';
import { rewardTypes } from './schema';

const hers = (c: Context<Env>) => badgesFor(c.var.data, signedIn(c).id);

/** Her latest badges; with `fillIn` others follow, those first that she has nearly earned. */
function earnedBadges(
  { count = 3, fillIn }: { count?: number; fillIn?: boolean },
  c: Context<Env>,
) {
  const all = hers(c);
  const earned = all
    .filter(({ userData }) => userData.isEarned)
    .sort(({ userData: one }, { userData: other }) =>
      (other.earnedAt ?? '').localeCompare(one.earnedAt ?? ''),
    );
  const share = ({ userData: { progress } }: (typeof all)[number]) =>
    progress.current / progress.requiredTotal;
  const others = all
    .filter(({ userData }) => !userData.isEarned)
    .sort((one, other) => share(other) - share(one));
  return [...earned, ...(fillIn ? others : [])].slice(0, count);
}

/** What members collect for training, and which of it they have seen. */
export const rewards: Feature = {
  types: rewardTypes,
  resolvers: {
    Rewards: {
      badgeCategories: (_asked: never, c) => {
        const all = hers(c);
        return categories.map(({ id, name, about, badges: inside }, order) => ({
          id,
          name,
          description: about,
          order,
          badges: all.filter((badge) => inside.some((one) => one.id === badge.id)),
        }));
      },
      badges: (_asked: never, c) => hers(c),
      badge: ({ badgeId }: { badgeId: string }, c) =>
        hers(c).find(({ id }) => id === badgeId) ?? null,
      earnedBadges,
      checkRewards: (_asked: never, c) =>
        newBadges(c.var.data, signedIn(c).id).map((badge) => ({
          ...badge,
          description: badge.earnedDescription ?? badge.description,
        })),
      presentRewards: ({ badgeIds }: { badgeIds: string[] }, c) => {
        const { id: member } = signedIn(c);
        const waiting = newBadges(c.var.data, member).filter(({ id }) => badgeIds.includes(id));
        const at = new Date(timeNow()).toISOString();
        c.var.data.presented.push(...waiting.map(({ id: badge }) => ({ member, badge, at })));
        return {
          success: badgeIds.every((id) => badges.some((badge) => badge.id === id)),
          badgeIds,
        };
      },
    },
  },
};
