import { useEffect, useState } from 'react';
import { type DimensionValue, StyleSheet } from 'react-native';
import { ONE_SECOND } from '@/constants/time';
import { VectorAnimation } from '@/platform/VectorAnimation';

/** Behind each tick. */
export const TICK_GAP = 4;

type CompletionTickAnimationProps = { completed: boolean | undefined; width?: DimensionValue };

/** The tick of a workout. It is drawn a moment after the workout is seen to be done. */
export function CompletionTickAnimation({
  completed = false,
  width = '13%',
}: CompletionTickAnimationProps) {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    if (!completed) return;
    const start = setTimeout(() => setDrawn(true), ONE_SECOND);
    return () => {
      clearTimeout(start);
      setDrawn(false);
    };
  }, [completed]);

  return (
    <VectorAnimation
      source={require('@/assets/animations/completionTick.json')}
      playing={isDrawn}
      style={[styles.tick, { width, opacity: completed ? 1 : 0.5 }]}
    />
  );
}

const styles = StyleSheet.create({
  tick: { flexShrink: 1, aspectRatio: 1, marginRight: TICK_GAP },
});
