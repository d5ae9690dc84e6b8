/** In milliseconds. */
export const ONE_MILLISECOND = 1;
export const ONE_SECOND = 1000;
export const ONE_MINUTE = 60 * ONE_SECOND;
export const ONE_HOUR = 60 * ONE_MINUTE;
/** How long a picture may take to the server: a bad connection needs its time. */
export const LONGEST_UPLOAD = 5 * ONE_MINUTE;
