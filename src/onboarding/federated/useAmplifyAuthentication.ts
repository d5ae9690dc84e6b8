import { useEffect, useSyncExternalStore } from 'react';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { prepareSignIn } from '@/services/identity';
import { afterFrame } from '../afterFrame';
import { federatedSignIn } from './federatedSession';

const never = () => () => {};

/** For screens that offer the sign-in with Google and Apple: whether a member is on her way in. */
export function useAmplifyAuthentication() {
  useEffect(() => afterFrame(prepareSignIn), []);
  // The landing page stays mounted below the first steps of a new member.
  const watch = useScreenFocus() ? federatedSignIn.watch : never;
  return useSyncExternalStore(watch, federatedSignIn.isRunning);
}
