import { createHash, randomUUID } from 'node:crypto';
import { timeNow } from '../clock';

/** What the hosted page hands out for a member who has signed in; the app exchanges it for tokens. */
export type SignInCode = {
  email: string;
  clientId: string;
  redirectUri: string;
  challenge: string;
  expiresAt: number;
};
export type SignInCodes = Map<string, SignInCode>;

const FIVE_MINUTES = 5 * 60 * 1000;

export function issueCode(codes: SignInCodes, wish: Omit<SignInCode, 'expiresAt'>) {
  const code = randomUUID();
  codes.set(code, { ...wish, expiresAt: timeNow() + FIVE_MINUTES });
  return code;
}

/** The address of the member who signed in. A code works once, and only for who began the sign-in. */
export function redeemCode(codes: SignInCodes, form: URLSearchParams) {
  const code = form.get('code') ?? '';
  const issued = codes.get(code);
  codes.delete(code);
  const challenge = createHash('sha256')
    .update(form.get('code_verifier') ?? '')
    .digest('base64url');
  const isRight =
    issued &&
    issued.expiresAt > timeNow() &&
    issued.clientId === form.get('client_id') &&
    issued.redirectUri === form.get('redirect_uri') &&
    issued.challenge === challenge;
  return isRight ? issued.email : undefined;
}
