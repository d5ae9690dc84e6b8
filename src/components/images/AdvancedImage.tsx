import type { ImageProps } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '@/design/Image';
import { useTheme } from '@/design/theme';
import { cornersOf } from './cornersOf';
import { InViewPort } from './InViewPort';
import { addressOf, imageSource, type Picture } from './imageSource';

export type AdvancedImageProps = Omit<ImageProps, 'source' | 'style' | keyof Picture> &
  Picture & {
    /** Loads the picture before it is in sight. */
    forcedLoad?: boolean;
    style?: StyleProp<ViewStyle>;
  };

/** A picture that loads once it comes into sight. Until then a grey box holds its place. */
export function AdvancedImage({
  url,
  width = 100,
  height = 100,
  quality,
  alternative,
  isOffline,
  offline,
  forcedLoad = false,
  style = { width, height },
  ...props
}: AdvancedImageProps) {
  const { LighterGray } = useTheme().COLOUR.Grays;
  const [isWanted, setWanted] = useState(forcedLoad);
  const source = imageSource({ url, width, height, quality, alternative, isOffline, offline });
  if (!source) return null;

  return (
    <InViewPort isDisabled={isWanted} onChange={setWanted} style={{ width, height }}>
      <View style={[{ backgroundColor: LighterGray }, style]}>
        {isWanted && (
          <Image
            testID={`image-${addressOf(source)}`}
            // While another picture loads, the former is not shown in its place.
            recyclingKey={addressOf(source)}
            // Of a picture that is too high, its upper part: heads are there.
            contentPosition="top"
            // Or a browser would decide when it is time.
            loading="eager"
            {...props}
            source={source}
            style={[styles.picture, cornersOf(style)]}
          />
        )}
      </View>
    </InViewPort>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
