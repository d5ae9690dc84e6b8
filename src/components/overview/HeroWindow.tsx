import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { PictureShade } from '@/components/small/PictureShade';
import { Styles } from '@/design/styles';
import type { FoldingHeader } from './useFoldingHeader';

const HEIGHT = Styles.workoutOverviewHeaderHeight.height;

/**
 * Holds a picture over the top of a list, where its buttons can be pressed, and shows only what lies above the list's
 * content. Its lower edge follows the content; the picture inside stays where it is.
 */
export const HeroWindow = ({
  header: { scrollY, isFolded },
  children,
}: {
  header: FoldingHeader;
  children?: ReactNode;
}) => (
  <Animated.View
    pointerEvents="box-none"
    style={[styles.window, { transform: [{ translateY: Animated.multiply(scrollY, -1) }] }]}
  >
    <Animated.View
      pointerEvents="box-none"
      style={[styles.content, { transform: [{ translateY: scrollY }] }]}
    >
      {children}
      {!isFolded && (
        <View pointerEvents="none" style={styles.shade}>
          <PictureShade text="top" />
        </View>
      )}
    </Animated.View>
  </Animated.View>
);

const styles = StyleSheet.create({
  // Twice as high as the picture, which grows when the list is pulled down.
  window: {
    position: 'absolute',
    top: -HEIGHT,
    left: 0,
    right: 0,
    height: 2 * HEIGHT,
    overflow: 'hidden',
  },
  content: { position: 'absolute', top: HEIGHT, left: 0, right: 0, height: HEIGHT },
  // What stands on the bar is white as long as there is a picture, which may be pale.
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: HEIGHT / 4, opacity: 0.7 },
});
