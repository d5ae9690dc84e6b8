/** Texts of the older screens. `@/design/text` holds other components of the same names. */
export { AppText, type AppTextProps, H3, TextR, type TextRProps } from './AppText';
export { Size } from './Size';
