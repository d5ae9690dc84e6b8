import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { PrimaryColour } from '@/design/theme';

/** What is quicker than this shows no cover. In milliseconds. */
const PATIENCE = 250;

/** Lies over what is being changed, and takes all touches at once. */
export function LoadingCover({ isVisible }: { isVisible: boolean }) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isVisible) return;
    opacity.setValue(0);
    const movement = Animated.timing(opacity, {
      toValue: 1,
      duration: 200,
      delay: PATIENCE,
      useNativeDriver: Platform.OS !== 'web',
    });
    movement.start();
    return () => movement.stop();
  }, [opacity, isVisible]);

  return (
    isVisible && (
      <Animated.View style={[styles.cover, { opacity }]}>
        <LoadingSpinner />
      </Animated.View>
    )
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: `${PrimaryColour.Midnight}80`, zIndex: 5 },
});
