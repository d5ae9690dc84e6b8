import { useEffect, useEffectEvent, useState } from 'react';
import { type AnimationFile, fetchAnimation, framesOf } from './animationFile';
import type { VectorAnimationProps } from './VectorAnimationProps';

/** The animation, fetched if need be, and the frames to play of it. Until then, or without them, nothing. */
export function useAnimationFrames({
  source,
  part,
  onFinish,
}: Pick<VectorAnimationProps, 'source' | 'part' | 'onFinish'>) {
  const [fetched, setFetched] = useState<{ source: string; file?: AnimationFile }>();
  const isHere = typeof source !== 'string';
  const answer = isHere ? { file: source } : fetched?.source === source ? fetched : undefined;

  useEffect(() => {
    if (isHere) return;
    let isWanted = true;
    fetchAnimation(source).then((file) => isWanted && setFetched({ source, file }));
    return () => {
      isWanted = false;
    };
  }, [source, isHere]);

  const file = answer?.file;
  const [first, last] = (file && framesOf(file, part)) ?? [];
  const cantBeShown = answer !== undefined && first === undefined;
  const finish = useEffectEvent(() => onFinish?.());
  useEffect(() => {
    if (cantBeShown) finish();
  }, [cantBeShown]);

  return { file, first, last };
}
