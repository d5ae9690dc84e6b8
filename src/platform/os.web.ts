// The development server keeps `?platform=` for itself, but never sees what stands behind a #.
const wishes = new URLSearchParams(`${location.search}&${location.hash.slice(1)}`);

/** A browser counts as Android; a page opened with `#platform=ios` shows what an iPhone shows. */
export const isIos = wishes.get('platform') === 'ios';
export const isAndroid = !isIos;
