import { fetchReferralDashboardSetup } from '@/content/api/referral';
import { api } from '@/services/api/clients';

/** Where a member's link is made for. */
export const SHARE_LINK_TYPES = {
  Generic: 'link',
  WhatsApp: 'whatsapp',
  Facebook: 'facebook',
  FbMessengerMobile: 'facebookmessengermobile',
} as const;

type ReferralDashboard = {
  referralStats?: { successfulReferrals: number } | null;
  offer?: { headline: string; description: string } | null;
  shareLinks?: { type: string; url: string }[] | null;
};

/** What she has reached with her link, and the page around it. */
export async function fetchReferralDashboard() {
  const [failure, response] = await api.fetch<ReferralDashboard | null>(
    '/referrals/get-dashboard/',
  );
  if (failure) return [failure, null] as const;
  if (!response.data) return [response, null] as const;
  const setup = await fetchReferralDashboardSetup();
  return [null, { data: { dashboard: response.data, setup } }] as const;
}
