import { outsideCalls } from './outsideCalls';

const tell = outsideCalls('app badge');

/** The icon of a page has no number. */
export const setAppBadge = (count: number) => tell('setAppBadge', count);
