import { cover } from '../media/cover';

/** A root whose fields are texts; the schema asks each of them for its value. */
const texts = (all: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(all).map(([name, value]) => [name, () => value]));

export const referral = {
  referralCtaMetadata: texts({
    ctaButtonText: 'Invite',
    ctaDescription: 'Train with a friend, and both get a month',
    isCtaActive: true,
  }),
  referralDashboardSetup: texts({
    heroImage: cover({
      shape: 'wide',
      gradient: 'flame',
      figure: 'wrapped-gift',
      beside: ['party-popper'],
    }),
    heroTextLabel: 'Strong is better together',
    heroTextColour: '#FFFFFF',
    description:
      'Send your link to somebody who should be here. When she joins, you both train a month for free.',
    ctaButtonText: 'Share your link',
  }),
};
