/*
 * Gathers colours, spacing and font names into one theme and hands it out through a React context.
 */
import { createContext, useContext } from 'react';
import { THEME_COLOUR } from './colours';
import { SPACING } from './spacing';

export { COLOUR_NAME, GraysColour, PrimaryColour, SecondaryColour, THEME_COLOUR } from './colours';
export { SPACING, SPACING_NAME } from './spacing';

export const PRIMARY_THEME = {
  NAME: 'RIVAZURU 1.0',
  COLOUR: THEME_COLOUR,
  SPACING,
  FONT: {
    Primary: 'Zaravovadi VF Medium, sans-serif',
    Secondary: 'Better Times, serif',
  },
} as const;
export type Theme = typeof PRIMARY_THEME;

/**
 * The default is the whole theme, so `useTheme` also works where no provider stands above.
 */
export const ThemeContext = createContext<Theme>(PRIMARY_THEME);
export const useTheme = () => useContext(ThemeContext);
