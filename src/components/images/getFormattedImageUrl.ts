import { PixelRatio } from 'react-native';

type SizedImage<Address> = {
  url: Address;
  /** Points. Other sizes, such as percentages, are left out. */
  width?: unknown;
  height?: unknown;
  quality?: number;
};

/** The address of a copy that fits the device: WebP, in its pixels. `isUri` gives it as a source for an image. */
export function getFormattedImageUrl<Address extends string | null | undefined>(
  image: SizedImage<Address> & { isUri: true },
): { uri: string } | Address;
export function getFormattedImageUrl<Address extends string | null | undefined>(
  image: SizedImage<Address> & { isUri?: false },
): Address | string;
export function getFormattedImageUrl({
  url,
  isUri,
  ...size
}: SizedImage<string | null | undefined> & { isUri?: boolean }) {
  if (!url || typeof url !== 'string') return url;
  const address = isServedAsIs(url) ? url : `${url}?${sizeQuery(size)}`;
  return isUri ? { uri: address } : address;
}

/** Pictures of the device, those of a browser too, and addresses that name their own copy. */
const isServedAsIs = (url: string) => /\?|file:\/\/|^(data|blob):/.test(url);

const sizeQuery = ({ width, height, quality }: Omit<SizedImage<string>, 'url'>) =>
  [
    'format=webp',
    isNumber(width) && `w=${devicePixels(width)}`,
    isNumber(height) && `h=${devicePixels(height)}`,
    quality !== undefined && `q=${quality}`,
  ]
    .filter(Boolean)
    .join('&');

const isNumber = (size: unknown): size is number => Number.isFinite(size);
const devicePixels = (size: number) => PixelRatio.getPixelSizeForLayoutSize(3.5 * size);
