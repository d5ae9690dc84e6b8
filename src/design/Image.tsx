import { Image as ExpoImage, type ImageProps } from 'expo-image';

/** A picture. Without a label it says nothing: a browser would read out its address. */
export const Image = (props: ImageProps) => <ExpoImage accessibilityLabel="" {...props} />;
