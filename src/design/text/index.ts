export { AppText, type AppTextProps } from './AppText';
export { BaseText, type BaseTextProps } from './BaseText';
export { BetterTimes } from './BetterTimes';
export { H1, H2, H3, H4 } from './headings';
export { FONT_SIZE, LETTER_SPACING, WEIGHT } from './textNames';
export { ZaravovadiText } from './ZaravovadiText';
