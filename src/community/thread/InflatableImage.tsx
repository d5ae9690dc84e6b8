import { useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { AdvancedImage, type AdvancedImageProps } from '@/components/images/AdvancedImage';
import { PictureViewer } from '@/components/images/PictureViewer';
import { Touchable } from '@/design/Touchable';

type InflatableImageProps = Omit<AdvancedImageProps, 'url' | 'width' | 'height' | 'style'> & {
  /** On the server or on the device. */
  image: string;
  /** Gives its size too. */
  style: ViewStyle;
};

/** A picture that fills the screen when it is pressed. */
export function InflatableImage({ image, style, ...props }: InflatableImageProps) {
  const [isLarge, setLarge] = useState(false);
  const { width, height } = StyleSheet.flatten(style);
  const size = { width: width as number, height: height as number };
  return (
    <>
      <Touchable aria-label="Enlarge picture" onPress={() => setLarge(true)} style={size}>
        <AdvancedImage {...props} url={image} {...size} style={style} />
      </Touchable>
      <PictureViewer isVisible={isLarge} url={image} onClose={() => setLarge(false)} />
    </>
  );
}
