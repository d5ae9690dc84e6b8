import { Image as ExpoImage, type ImageProps } from 'expo-image';

/**
 * A picture. Without a label it says nothing: a browser would read out its address. Nor does a mouse drag a copy of it
 * away, which would end the app's own gestures.
 */
export const Image = (props: ImageProps) => (
  <ExpoImage accessibilityLabel="" draggable={false} {...props} />
);
