import { firstText } from './firstText';

/** The first thing that the server has against a form, in its own words: it answers with a list of texts for each field. */
export function refusalOf(answer: unknown): string | undefined {
  if (typeof answer !== 'object' || !answer) return undefined;
  return firstText(Object.values(answer)[0]);
}
