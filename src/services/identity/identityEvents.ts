import type { AMPLIFY_AUTH_RESULT } from '@/constants/contentModel';

/** What a sign-in on the hosted page has brought. */
export type IdentitySession = { idToken: string; refreshToken?: string };

export type IdentityEvent =
  /** The page has led back. The sign-in or its failure follows as soon as the tokens have come, or not. */
  | { event: 'codeReceived' }
  | { event: typeof AMPLIFY_AUTH_RESULT.SIGN_IN; session: IdentitySession }
  | { event: typeof AMPLIFY_AUTH_RESULT.SIGN_OUT }
  | { event: typeof AMPLIFY_AUTH_RESULT.SIGN_IN_FAILURE; message?: string };

type Listener = (event: IdentityEvent) => void;

const listeners = new Set<Listener>();

/** Gives the function that ends it. */
export function onIdentityEvent(listener: Listener) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function announce(event: IdentityEvent) {
  for (const listener of listeners) listener(event);
}
