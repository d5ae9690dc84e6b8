import { joined } from '@/services/api/joined';
import { bootstrapFirebaseNotifications } from './bootstrapFirebaseNotifications';

let unsubscribe: (() => void) | undefined;

/** Once she allows notifications, messages come to this device; with the start of a session, or in the middle of it. */
export const startPushMessages = joined(async () => {
  unsubscribe ??= await bootstrapFirebaseNotifications();
});

/** From now on push messages are nobody's. */
export function endPushMessages() {
  unsubscribe?.();
  unsubscribe = undefined;
}
