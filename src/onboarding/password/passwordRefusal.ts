import { firstText } from '../rules/firstText';

const FAILED = 'Sorry something went wrong resetting your password.';

export type PasswordRefusal = {
  message: string;
  /** What she has to enter anew. */
  wrong?: 'passwords' | 'code';
};

type Answer = Partial<Record<'error' | 'new_password1' | 'new_password2' | 'email', unknown>> & {
  non_field_errors?: unknown;
  token?: unknown;
  data?: { token?: unknown } | null;
};

/** Why no code could be sent. */
export function codeRefusal(answer: unknown) {
  const { error, email } = (answer ?? {}) as Answer;
  return firstText(error) ?? firstText(email) ?? FAILED;
}

/** Why a new password was not taken. */
export function newPasswordRefusal(answer: unknown): PasswordRefusal {
  const { new_password1, new_password2, email, non_field_errors, token, data } = (answer ??
    {}) as Answer;
  const password = firstText(new_password1) ?? firstText(new_password2);
  if (password) return { message: password, wrong: 'passwords' };

  const address = firstText(email);
  if (address) {
    return { message: address === 'Invalid value' ? 'Invalid email address' : address };
  }
  const other = firstText(non_field_errors);
  if (other) return { message: other };
  if (token || data?.token) {
    return { message: 'Verification code is incorrect', wrong: 'code' };
  }
  return { message: FAILED };
}
