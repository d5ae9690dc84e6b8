import type { ImageProps } from 'expo-image';
import type { DimensionValue } from 'react-native';
import { type AlternativeImageType, getAlternativeImageByType } from './alternativeImages';
import { getFormattedImageUrl } from './getFormattedImageUrl';

export type Picture = {
  /** The picture on the server. */
  url?: string | null;
  width?: DimensionValue;
  height?: DimensionValue;
  quality?: number;
  /** Shown when there is no address. */
  alternative?: AlternativeImageType;
  isOffline?: boolean;
  /** The address of the copy on the device. */
  offline?: string;
};

export function imageSource({
  url,
  alternative,
  isOffline,
  offline,
  ...size
}: Picture): ImageProps['source'] {
  if (isOffline) return { uri: offline };
  if (url) return getFormattedImageUrl({ url, ...size, isUri: true }) as { uri: string };
  return getAlternativeImageByType(alternative);
}

/** What tests find the picture by. Those of the app have no address. */
export const addressOf = (source: ImageProps['source']) =>
  (typeof source === 'object' && source && 'uri' in source && source.uri) || 'alternative';
