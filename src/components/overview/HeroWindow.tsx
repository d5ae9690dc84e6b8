import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { PictureShade } from '@/components/small/PictureShade';
import type { FoldingHeader } from './useFoldingHeader';

/**
 * Holds a picture over the top of a list, where its buttons can be pressed, and shows only what lies above the list's
 * content. Its lower edge follows the content; the picture inside stays where it is.
 */
export const HeroWindow = ({
  header: { height, scrollY, isFolded },
  hasShade = true,
  children,
}: {
  header: FoldingHeader;
  /** For white signs over the picture. */
  hasShade?: boolean;
  children?: ReactNode;
}) => (
  <Animated.View
    pointerEvents="box-none"
    // Twice as high as the picture, which grows when the list is pulled down.
    style={[
      styles.window,
      { top: -height, height: 2 * height },
      { transform: [{ translateY: Animated.multiply(scrollY, -1) }] },
    ]}
  >
    <Animated.View
      pointerEvents="box-none"
      style={[styles.content, { top: height, height, transform: [{ translateY: scrollY }] }]}
    >
      {children}
      {hasShade && !isFolded && <PictureShade text="bar" />}
    </Animated.View>
  </Animated.View>
);

const styles = StyleSheet.create({
  // Written before the list, as it is read.
  window: { position: 'absolute', left: 0, right: 0, overflow: 'hidden', zIndex: 1 },
  content: { position: 'absolute', left: 0, right: 0 },
});
