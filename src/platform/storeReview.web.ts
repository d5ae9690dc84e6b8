import { outsideCalls } from './outsideCalls';

const tell = outsideCalls('store review');

/** A page has no store to be rated in. */
export const askForReview = async (_options: object) => tell('ask');
