import { useState } from 'react';
import { ImageBackground, type ImageBackgroundProps } from 'react-native';
import { useTheme } from '@/design/theme';
import { cornersOf } from './cornersOf';
import { InViewPort } from './InViewPort';
import { addressOf, imageSource, type Picture } from './imageSource';

export type AdvancedBackgroundImageProps = Omit<ImageBackgroundProps, 'source' | keyof Picture> &
  Picture & {
    /** Loads the picture before it is in sight. */
    forcedLoad?: boolean;
    noPlaceholderBackground?: boolean;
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
      <ImageBackground
        testID={`image-background-${addressOf(source)}`}
        {...props}
        source={isWanted ? source : undefined}
        style={[
          { width, height },
          style,
          !noPlaceholderBackground && { backgroundColor: LighterGray },
        ]}
        imageStyle={[cornersOf(style), imageStyle]}
      />
    </InViewPort>
  );
}
