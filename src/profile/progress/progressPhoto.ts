/** The largest progress photo, in pixels. */
export const PROGRESS_PHOTO = { width: 1000, height: 1000 };
