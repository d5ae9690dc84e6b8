import type { ValueOf } from '@/constants/valueOf';

export const BUTTON_TYPE = {
  Primary: 'primary',
  Secondary: 'secondary',
  Tertiary: 'tertiary',
} as const;
export type BUTTON_TYPE = ValueOf<typeof BUTTON_TYPE>;

export const BUTTON_SIZE = { Small: 'small', Medium: 'medium', Large: 'large' } as const;
export type BUTTON_SIZE = ValueOf<typeof BUTTON_SIZE>;
