import { useState } from 'react';
import { DeviceWidth } from '@/constants/appConstants';
import { Image } from '../../Image';

type HtmlImageProps = { address: string; description: string };

/** A picture at its own size, as far as there is room for it. One that doesn't come leaves no gap. */
export function HtmlImage({ address, description }: HtmlImageProps) {
  const [hasFailed, setFailed] = useState(false);
  // Until it is there, room is kept for a picture of the usual shape.
  const [size, setSize] = useState({ width: DeviceWidth, height: (DeviceWidth * 9) / 16 });
  if (hasFailed) return null;

  return (
    <Image
      source={{ uri: address }}
      accessibilityLabel={description}
      onLoad={({ source }) => setSize(source)}
      onError={() => setFailed(true)}
      style={{
        width: '100%',
        maxWidth: Math.min(size.width, DeviceWidth),
        aspectRatio: size.width / size.height,
      }}
    />
  );
}
