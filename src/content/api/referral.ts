import { sendGraphql } from '@/services/api/sendGraphql';

/** The bar that leads to the referral program, where it has no texts of its own. */
export type ReferralCtaMetadata = {
  ctaButtonText: string;
  ctaDescription?: string;
  /** False hides it. */
  isCtaActive: boolean;
};

export type ReferralDashboardSetup = {
  heroImage?: string;
  heroTextLabel: string;
  heroTextColour?: string;
  description: string;
  ctaButtonText: string;
};

/** In milliseconds. Whoever waits longer gets the texts that the app has. */
const LONGEST_WAIT = 1500;

async function readTexts<Texts>(
  operationName: string,
  document: string,
  field: string,
  fallback: Texts,
) {
  const [, response] = await sendGraphql<Record<string, Texts | null>>(
    operationName,
    document,
    null,
    { timeout: LONGEST_WAIT },
  );
  return response?.data[field] ?? fallback;
}

export const fetchReferralCtaMetadata = () =>
  readTexts<ReferralCtaMetadata>('getReferralCtaMetadata', GET_CTA, 'referralCtaMetadata', {
    ctaButtonText: 'SHARE',
    isCtaActive: true,
  });

export const fetchReferralDashboardSetup = () =>
  readTexts<ReferralDashboardSetup>(
    'getReferralDashboard',
    GET_DASHBOARD,
    'referralDashboardSetup',
    {
      heroTextLabel: 'Inspire someone you know to join our community',
      description: 'Refer two or more friends to receive benefit.',
      ctaButtonText: 'Share Referral Link',
    },
  );

const GET_CTA = /* GraphQL */ `
  query getReferralCtaMetadata {
    referralCtaMetadata {
      ctaButtonText
      ctaDescription
      isCtaActive
    }
  }
`;

const GET_DASHBOARD = /* GraphQL */ `
  query getReferralDashboard {
    referralDashboardSetup {
      heroImage
      heroTextLabel
      description
      ctaButtonText
      heroTextColour
    }
  }
`;
