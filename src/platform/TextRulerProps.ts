import type { TextStyle } from 'react-native';

/** What the size of a text depends on. */
export type TextFace = Pick<
  TextStyle,
  'fontFamily' | 'fontSize' | 'lineHeight' | 'letterSpacing' | 'textTransform'
>;

export type TextRulerProps = {
  text: string;
  face: TextFace;
  /** How wide its lines may be. */
  width: number;
  /** Gets the width of its longest line, its height, and how many lines it takes. */
  onMeasure: (size: { width: number; height: number; lines: number }) => void;
};
