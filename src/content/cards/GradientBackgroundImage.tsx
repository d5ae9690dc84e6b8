/*
 * Wraps `AdvancedBackgroundImage` and lays a gradient over it that holds the children. The
 * gradient runs from y 1 to y 0, so the first colour lies at the foot; by default it fills the
 * picture.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import {
  AdvancedBackgroundImage,
  type AdvancedBackgroundImageProps,
} from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { IMG_WORKOUT_PLACEHOLDER } from '@/constants/appLinks';

/**
 * `imageStyle` is redefined here and becomes the `style` of the wrapped image. It and `url` are
 * set after the spread, while `alternative` comes before it and can be replaced by the caller.
 */
type GradientBackgroundImageProps = Omit<AdvancedBackgroundImageProps, 'url' | 'imageStyle'> & {
  uri?: string | null;
  /** From the foot of the picture to its top. */
  gradientColours?: readonly [string, string];
  gradientStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  /** Stands on the gradient. */
  children?: ReactNode;
};

/** A picture that darkens towards its foot, where texts stand. */
export const GradientBackgroundImage = ({
  uri,
  gradientColours = ['rgba(0,0,0,0.2)', 'rgba(0,0,0,0.0)'],
  gradientStyle = StyleSheet.absoluteFill,
  imageStyle,
  children,
  ...image
}: GradientBackgroundImageProps) => (
  <AdvancedBackgroundImage
    alternative={AlternativeImageType.WORKOUT}
    {...image}
    url={uri || IMG_WORKOUT_PLACEHOLDER}
    style={imageStyle}
  >
    <LinearGradient
      colors={gradientColours}
      start={{ x: 0, y: 1 }}
      end={{ x: 0, y: 0 }}
      style={gradientStyle}
    >
      {children}
    </LinearGradient>
  </AdvancedBackgroundImage>
);
