export const RewardsText = {
  RESEND_CODE: 'Send code',
  CODE_SENT: 'Code sent',
  CODE_SENT_DESCRIPTION_CTA:
    "Please give it some time and check your email/spam. If you still don't see it, contact our customer service team",
  EARNED_DATE: 'Earned %{0}',
  EARNED_TIMES: 'Earned %{0} times',
  COLLECT_BADGES: 'Collect badges',
  COLLECT_BADGE: 'Collect badge',
  CONGRATS_ON_MULTIPLE_BADGES: 'You have earned multiple reward badges. Congratulations!',
} as const;
