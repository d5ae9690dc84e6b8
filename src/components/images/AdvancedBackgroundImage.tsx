import type { ImageProps } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '@/design/Image';
import { useTheme } from '@/design/theme';
import { cornersOf } from './cornersOf';
import { InViewPort } from './InViewPort';
import { addressOf, imageSource, type Picture } from './imageSource';

export type AdvancedBackgroundImageProps = Omit<ImageProps, 'source' | 'style' | keyof Picture> &
  Picture & {
    /** Loads the picture before it is in sight. */
    forcedLoad?: boolean;
    noPlaceholderBackground?: boolean;
    style?: StyleProp<ViewStyle>;
    imageStyle?: ImageProps['style'];
    /** Stands on the picture. */
    children?: ReactNode;
  };

/** A picture behind other content. It loads once it comes into sight; until then a grey box holds its place. */
export function AdvancedBackgroundImage({
  url,
  width,
  height,
  quality,
  alternative,
  isOffline,
  offline,
  forcedLoad = false,
  noPlaceholderBackground,
  style,
  imageStyle,
  children,
  ...props
}: AdvancedBackgroundImageProps) {
  const { LighterGray } = useTheme().COLOUR.Grays;
  const [isWanted, setWanted] = useState(forcedLoad);
  const source = imageSource({
    url: isOffline ? undefined : url,
    width,
    height,
    quality,
    alternative,
    // Behind content a picture of the app does better than the copy on the device.
    isOffline: isOffline && alternative === undefined,
    offline,
  });

  return (
    <InViewPort isDisabled={isWanted} onChange={setWanted}>
      <View
        style={[
          { width, height },
          style,
          !noPlaceholderBackground && { backgroundColor: LighterGray },
        ]}
      >
        {isWanted && (
          <Image
            testID={`image-background-${addressOf(source)}`}
            // While another picture loads, the former is not shown in its place.
            recyclingKey={addressOf(source)}
            contentPosition="top"
            loading="eager"
            {...props}
            source={source}
            style={[StyleSheet.absoluteFill, cornersOf(style), imageStyle]}
          />
        )}
        {children}
      </View>
    </InViewPort>
  );
}
