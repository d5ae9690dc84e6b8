import { Platform, type Role } from 'react-native';

/** Tells screen readers whether a control is the chosen one. A browser's buttons are pressed, not selected. */
export const saySelected = (isSelected?: boolean, role: Role = 'button') => ({
  [Platform.OS === 'web' && role === 'button' ? 'aria-pressed' : 'aria-selected']: isSelected,
});
