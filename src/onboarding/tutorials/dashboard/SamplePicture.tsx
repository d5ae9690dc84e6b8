/*
 * Fills a view with an image anchored at its top edge and draws the children after it, so that
 * they lie over the picture.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '@/design/Image';

type SamplePictureProps = { source: number; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** A picture of the app, behind other content. */
export const SamplePicture = ({ source, style, children }: SamplePictureProps) => (
  <View style={style}>
    <Image source={source} contentPosition="top" style={StyleSheet.absoluteFill} />
    {children}
  </View>
);
