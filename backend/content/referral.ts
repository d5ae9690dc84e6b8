/*
 * Supplies the invitation texts for GraphQL, which are the same for everybody, and the dashboard
 * of one member for the REST route. Only the dashboard depends on who asks.
 */
import { cover } from '../media/cover';

/** A root whose fields are texts; the schema asks each of them for its value. */
const texts = (all: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(all).map(([name, value]) => [name, () => value]));

/**
 * These keys are spread into the resolver map, so they must equal the `Query` fields of the same
 * names.
 */
export const referral = {
  referralCtaMetadata: texts({
    ctaButtonText: 'Invite',
    ctaDescription: 'Train with a friend, and both get a month',
    isCtaActive: true,
  }),
  referralDashboardSetup: texts({
    heroImage: cover({
      shape: 'letter',
      gradient: 'lagoon',
      figure: 'wrapped-gift',
      beside: ['party-popper'],
    }),
    heroTextLabel: 'Strong is better together',
    heroTextColour: '#002135',
    description:
      'Send your link to somebody who should be here. When she joins, you both train a month for free.',
    ctaButtonText: 'Share your link',
  }),
};

/** What the referral service tells of a member. */
export const referralDashboard = ({ username, id }: { username: string; id: number }) => {
  // `||` also passes over an empty name: a member with id 7 and no username gets a link ending in
  // `join/7`.
  const url = `https://friends.example.com/join/${username || id}`;
  // The entry of type `link` keeps the bare address, and the other two add their type as `from`.
  return {
    referralStats: { successfulReferrals: username ? 3 : 0 },
    offer: {
      headline: 'A month for her, a month for you',
      description: 'For every friend who joins with your link, you both train four weeks for free.',
    },
    shareLinks: ['whatsapp', 'link', 'facebook'].map((type) => ({
      type,
      url: type === 'link' ? url : `${url}?from=${type}`,
    })),
  };
};
