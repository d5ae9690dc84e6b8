/** A browser fetches it with her first photo. */
export const loadPhotoFrame = async () => (await import('./PhotoFrame')).PhotoFrame;
