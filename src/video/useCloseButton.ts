import { useEffect, useEffectEvent, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** In milliseconds. */
const FADE = 500;
const DOUBLE_TAP = 500;
const SOON = 200;
const LATER = 2800;

/** A new one starts its delay anew. Without a delay the button stays as it is. */
type Button = { isShown: boolean; hidesIn?: number };

const later = (button: Button): Button => ({ ...button, hidesIn: LATER });

/** The close button over a video with buttons of its own: one tap shows or hides it, two mean something else. */
export function useCloseButton(comesAndGoes: boolean) {
  const [button, setButton] = useState<Button>({ isShown: true });
  const [taps, setTaps] = useState(0);
  const opacity = useSharedValue(1);
  const { isShown, hidesIn } = button;

  useEffect(() => {
    if (button.hidesIn === undefined) return;
    const timer = setTimeout(() => setButton({ isShown: false }), button.hidesIn);
    return () => clearTimeout(timer);
  }, [button]);

  const recogniseTap = useEffectEvent(() => {
    setTaps(0);
    if (taps > 1) return;
    setButton({ isShown: true, hidesIn: isShown ? SOON : SOON + LATER });
  });
  const isTapped = taps > 0;
  useEffect(() => {
    if (!isTapped) return;
    const timer = setTimeout(() => recogniseTap(), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [isTapped]);

  useEffect(() => {
    const duration = isShown ? FADE : FADE * opacity.get();
    opacity.set(withTiming(isShown ? 1 : 0, { duration, easing: Easing.in(Easing.cubic) }));
  }, [isShown, opacity]);

  return {
    isShown: isShown || !comesAndGoes,
    fading: useAnimatedStyle(() => ({ opacity: comesAndGoes ? opacity.get() : 1 })),
    onVideoPressed: () => {
      if (!comesAndGoes) return;
      setTaps(taps + 1);
      if (isTapped && hidesIn !== undefined) setButton(later);
    },
    /** The video starts or stops. */
    onPlayingChange: () => {
      if (comesAndGoes && isShown) setButton(later);
    },
  };
}
