import type { ValueOf } from '@/constants/valueOf';

/** Where a picture is to go. */
export const ShareType = { INSTAGRAM: 'insta', FACEBOOK: 'fb', OTHER: 'other' } as const;
export type ShareType = ValueOf<typeof ShareType>;
