import { Constants } from '@/constants/appConstants';
import { regex } from '@/constants/regex';
import { AppStrings } from '@/constants/texts';

const { READ_LESS, READ_MORE } = AppStrings.workouts;

export const toLower = (value: unknown) => (typeof value === 'string' ? value.toLowerCase() : '');

/** Whether a name holds what she searches for. Phones put a blank behind each word that they complete. */
export const isNameFound = (name: unknown, typed: unknown) =>
  toLower(name).includes(toLower(typed).trim());

export const trimToLimitContent = (text: string, limit: number = Constants.descriptionLimit.LONG) =>
  `${text.slice(0, limit)}...`;

/** The same words, kept together on one line. */
export const unbroken = (words: string) => words.replaceAll(' ', '\u00a0');

/** The text with its link to read more or less, which `HTMLContent` draws. */
export const formatMoreText = (text: string, collapsed: boolean) =>
  collapsed
    ? `${text}<moretext>${READ_MORE}<moretext>`
    : `${text} <moretext> ${READ_LESS}<moretext>`;

/** A description that folds when it is longer than the limit. */
export function getCollapsibleDescriptionText(text: string, limit: number, expanded: boolean) {
  if (text.length <= limit) return text;
  return expanded
    ? formatMoreText(text, false)
    : formatMoreText(trimToLimitContent(text, limit), true);
}

export const extractNameInitials = (firstName?: string | null, lastName?: string | null) =>
  [firstName, lastName].map((name) => name?.trim().charAt(0).toUpperCase() ?? '').join('');

/** A stored token without the word "Token" before it. */
export const verifyApiToken = (stored?: string | null) => stored?.replace('Token ', '') ?? '';

export const isValidEmail = (text?: string | null) => !!text && regex.emailRegex.test(text);

/** "1 Minute", "2 Minutes" */
export const counted = (count: number, thing: string) =>
  `${count} ${thing}${count === 1 ? '' : 's'}`;

export const letterIsVowel = (letter: string) => /^[aeiou]$/i.test(letter);
