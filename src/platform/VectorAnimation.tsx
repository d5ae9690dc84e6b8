import LottieView from 'lottie-react-native';
import { type ComponentRef, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useAnimationFrames } from './useAnimationFrames';
import type { VectorAnimationProps } from './VectorAnimationProps';

/** Plays a vector animation, whole or a part of it. */
export function VectorAnimation({
  source,
  part,
  playing = true,
  loop = false,
  speed = 1,
  fit = 'contain',
  onFinish,
  style,
}: VectorAnimationProps) {
  const view = useRef<ComponentRef<typeof LottieView>>(null);
  const { file, first, last } = useAnimationFrames({ source, part, onFinish });

  useEffect(() => {
    if (!file || first === undefined) return;
    if (playing) view.current?.play(first, last);
    else view.current?.reset();
  }, [file, first, last, playing]);

  if (!file) return <View style={style} />;
  return (
    <LottieView
      ref={view}
      source={file}
      loop={loop}
      speed={speed}
      resizeMode={fit}
      onAnimationFinish={(isCancelled) => !isCancelled && onFinish?.()}
      style={style}
    />
  );
}
