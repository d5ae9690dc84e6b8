import { CardSizes } from '@/constants/enums';
import { Styles } from './styles';

const medium = { art: { height: 40, width: 160 }, text: Styles.textXLarge };

const sizes = new Map<string | undefined, { art: typeof medium.art; text: object }>([
  [CardSizes.XS, { art: { height: 25, width: 100 }, text: Styles.textSmall }],
  [CardSizes.S, { art: { height: 25, width: 120 }, text: Styles.textBase }],
  [CardSizes.L, { art: { height: 50, width: 200 }, text: Styles.textXLarge }],
  [CardSizes.XL, { art: { height: 65, width: 260 }, text: Styles.textXXL }],
]);

/** The room for a challenge's name that is drawn as word-art. */
export const getIconDimensionForSize = (size?: string) => (sizes.get(size) ?? medium).art;

/** The style of a challenge's name that is written. */
export const getTextStyleForSize = (size?: string) => (sizes.get(size) ?? medium).text;
