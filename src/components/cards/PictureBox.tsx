import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import {
  AdvancedBackgroundImage,
  type AdvancedBackgroundImageProps,
} from '@/components/images/AdvancedBackgroundImage';
import { CompletionCorner } from '@/components/small/CompletionCorner';
import { PictureShade, type PictureShadeProps } from '@/components/small/PictureShade';

export const MEDIUM_HEIGHT = 130;
export const LARGE_HEIGHT = 155;

export type PictureBoxProps = Pick<
  AdvancedBackgroundImageProps,
  'url' | 'alternative' | 'forcedLoad' | 'contentPosition'
> & {
  height?: number;
  /** Where white text stands on the picture, or `none` for a slight shade. */
  shade?: PictureShadeProps['text'];
  isCompleted?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Stands on the picture. */
  children?: ReactNode;
};

/** The picture of a card, as wide as its place. */
export const PictureBox = ({
  height = LARGE_HEIGHT,
  shade,
  isCompleted,
  style,
  children,
  ...picture
}: PictureBoxProps) => (
  <AdvancedBackgroundImage {...picture} height={height} style={[styles.box, style]}>
    {shade && <PictureShade text={shade} />}
    {isCompleted && <CompletionCorner side={70} />}
    {children}
  </AdvancedBackgroundImage>
);

const styles = StyleSheet.create({ box: { borderRadius: 8, overflow: 'hidden' } });
