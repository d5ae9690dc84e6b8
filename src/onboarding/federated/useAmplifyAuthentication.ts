import { useEffect, useSyncExternalStore } from 'react';
import { prepareSignIn } from '@/services/identity';
import { federatedSignIn } from './federatedSession';

/** For screens that offer the sign-in with Google and Apple: whether a member is on her way in. */
export function useAmplifyAuthentication() {
  useEffect(() => {
    prepareSignIn();
  }, []);
  return useSyncExternalStore(federatedSignIn.watch, federatedSignIn.isRunning);
}
