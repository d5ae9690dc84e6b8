import { Image } from 'expo-image';
import { useState } from 'react';
import { DeviceWidth } from '@/constants/appConstants';

type HtmlImageProps = { address: string; description: string };
type Size = { width: number; height: number };

/** A picture at its own size, as far as there is room for it. Without one it leaves no gap. */
export function HtmlImage({ address, description }: HtmlImageProps) {
  const [size, setSize] = useState<Size | null>({ width: DeviceWidth, height: DeviceWidth / 2 });
  if (!size) return null;

  return (
    <Image
      source={address}
      alt={description}
      onLoad={({ source }) => setSize({ width: source.width, height: source.height })}
      onError={() => setSize(null)}
      style={{
        width: '100%',
        maxWidth: Math.min(size.width, DeviceWidth),
        aspectRatio: size.width / size.height,
      }}
    />
  );
}
