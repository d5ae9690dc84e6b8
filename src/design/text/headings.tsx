/*
 * Makes four heading components with one factory; they differ only in their default size.
 */
import { AppText, type AppTextProps } from './AppText';
import { FONT_SIZE, WEIGHT } from './textNames';

/**
 * Size and weight are defaults that a caller may replace, and so is the role, since the props are
 * spread last.
 */
const heading =
  (ownSize: FONT_SIZE) =>
  ({ fontSize = ownSize, weight = WEIGHT.Bold, ...props }: AppTextProps) => (
    <AppText accessibilityRole="header" fontSize={fontSize} weight={weight} {...props} />
  );

export const H1 = heading(FONT_SIZE.H1);
export const H2 = heading(FONT_SIZE.H2);
export const H3 = heading(FONT_SIZE.H3);
export const H4 = heading(FONT_SIZE.H4);
