import type { ImageProps } from 'expo-image';
import { Image } from '@/design/Image';

type FallbackImageProps = Omit<ImageProps, 'source'> & { uri?: string | null };

/** The picture at an address, or the app's own of a workout. */
export const FallbackImage = ({ uri, ...props }: FallbackImageProps) => (
  <Image {...props} source={uri ? { uri } : require('@/images/workout.png')} />
);
