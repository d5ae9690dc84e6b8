/*
 * Clips its children in an animated view that takes its opacity from useFollowing, as long as
 * `animatedProps` includes 'value'.
 */
import { Animated, StyleSheet } from 'react-native';
import { type FollowingProps, useFollowing } from './useFollowing';

/** Its opacity follows `value`. */
export function Fade({ animatedProps = ['value'], style, children, ...following }: FollowingProps) {
  const opacity = useFollowing(following, 1e-5);
  // The caller's `style` comes last, so an opacity given there wins.
  const isFollowing = animatedProps.includes('value');
  return (
    <Animated.View style={[styles.clipped, isFollowing && { opacity }, style]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
