import { outsideCalls } from './outsideCalls';

const tell = outsideCalls('store review');

/** A page has no store to be rated in. */
export const canAskForReview = false;

export async function askForReview(_options: object) {
  tell('ask');
  return false;
}
