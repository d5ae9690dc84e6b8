/*
 * Reports the dismissal to the messaging service, then returns the store action for the caller to
 * dispatch.
 */
import { logBrazeCardDismissed } from '@/services/messaging/contentCards';
import { dismissContentCard } from '@/store/general';

export function onDismissBrazeContentCard(id: string) {
  logBrazeCardDismissed(id);
  return dismissContentCard(id);
}
