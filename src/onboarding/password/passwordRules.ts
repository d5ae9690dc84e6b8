import {
  validationRuleCustomCharacters,
  validationRulePassword,
} from '@/components/inputs/validationRules';

export const isValidPassword = (text: string) => validationRulePassword(text);
/** Also true for a curly quote, and for other signs that names and passwords do without. */
export const inlcudesEmoji = (text: string) => validationRuleCustomCharacters(text);
export const includesSpaces = (text: string) => text.includes(' ');

const CODE_LENGTH = 6;

/** What keeps a new password from being set. */
export const newPasswordProblems = (code: string, password: string, confirmation: string) =>
  [
    code.length < CODE_LENGTH && 'Invalid reset code.',
    !(isValidPassword(password) && isValidPassword(confirmation)) &&
      'Please check password fields and and make sure that they are at least 8 characters long.',
    password !== confirmation && 'Your entered passwords does not match.',
  ].filter((problem) => problem !== false);
