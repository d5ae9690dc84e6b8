/** A browser counts as Android; a page opened with `?platform=ios` shows what an iPhone shows. */
export const isIos = new URLSearchParams(location.search).get('platform') === 'ios';
export const isAndroid = !isIos;
