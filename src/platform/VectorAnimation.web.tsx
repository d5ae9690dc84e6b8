import type { DotLottie } from '@lottiefiles/dotlottie-web';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
  const canvas = useRef<HTMLCanvasElement>(null);
  const [player, setPlayer] = useState<DotLottie>();
  const { file, first, last } = useAnimationFrames({ source, part, onFinish });
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    const place = canvas.current;
    if (!file || !place) return;
    let made: DotLottie | undefined;
    let isWanted = true;

    loadPlayer().then((Player) => {
      if (!isWanted) return;
      const ready = new Player({
        canvas: place,
        data: file,
        loop,
        speed,
        layout: { fit },
        renderConfig: { autoResize: true },
      });
      ready.addEventListener('load', () => setPlayer(ready));
      ready.addEventListener('loadError', () => finish());
      ready.addEventListener('complete', () => finish());
      made = ready;
    }, finish);

    return () => {
      isWanted = false;
      made?.destroy();
      setPlayer(undefined);
    };
  }, [file, loop, speed, fit]);

  useEffect(() => {
    if (!player || first === undefined || last === undefined) return;
    player.setSegment(first, last);
    player.stop();
    if (playing) player.play();
  }, [player, first, last, playing]);

  return (
    <View style={style}>
      <canvas ref={canvas} style={{ width: '100%', height: '100%' }} />
    </View>
  );
}

/** Large, so it comes when an animation is shown. */
async function loadPlayer() {
  const { DotLottie: Player } = await import('@lottiefiles/dotlottie-web');
  // Without an address it would ask a foreign server for its engine.
  Player.setWasmUrl(require('@lottiefiles/dotlottie-web/dotlottie-player.wasm'));
  return Player;
}
