import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { DeviceWidth } from '@/constants/appConstants';

type HtmlImageProps = { address: string; description: string };
type Size = { width: number; height: number };

/** A picture at its own size, as far as there is room for it. Without one it leaves no gap. */
export function HtmlImage({ address, description }: HtmlImageProps) {
  const [size, setSize] = useState<Size>();
  useEffect(() => {
    Image.getSize(
      address,
      (width, height) => setSize({ width, height }),
      () => setSize(undefined),
    );
  }, [address]);
  if (!size) return null;

  return (
    <Image
      source={{ uri: address }}
      alt={description}
      style={{
        width: '100%',
        maxWidth: Math.min(size.width, DeviceWidth),
        aspectRatio: size.width / size.height,
      }}
    />
  );
}
