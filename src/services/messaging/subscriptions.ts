/*
 * Passes the member's email and push choices to the messaging service and acts on whether it took
 * them.
 */
import { messagingService } from '@/platform/messagingService';

export async function setBrazeEmailPreference({ subscribed }: { subscribed: boolean }) {
  const isTaken = await messagingService.setEmailSubscription(
    subscribed ? 'subscribed' : 'unsubscribed',
  );
  // Set only after the service has accepted, so the attribute does not run ahead of the
  // subscription.
  if (isTaken) messagingService.setAttribute('Email Subscribe', subscribed);
}

/** Fails without a reason when the service does not take the change. */
export async function togglePushSubscriptionType({ subscribed }: { subscribed: boolean }) {
  const isTaken = await messagingService.setPushSubscription(
    subscribed ? 'optedin' : 'unsubscribed',
  );
  if (!isTaken) await Promise.reject();
}
