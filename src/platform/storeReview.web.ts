import { openExternal } from './openExternal';
import { isIos } from './os';
import { outsideCalls } from './outsideCalls';
import { type RateOptions, storePage } from './storePage';

const tell = outsideCalls('store review');

/** A page has no prompt of its own. Where an iPhone would try that first, she is asked before the store opens. */
export async function askForReview(options: RateOptions) {
  tell('ask');
  return isIos && options.preferInApp ? false : openExternal(storePage(options));
}
