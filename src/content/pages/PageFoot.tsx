/*
 * Places its children in a row over the foot of a page, on top of a fade.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomFadeOverlay } from '@/components/small/BottomFadeOverlay';
import { SPACING } from '@/design/theme';
import { useFootRoom } from '@/shell/screen/TabBarRoom';

/** Buttons side by side that stand over the foot of a page. */
export function PageFoot({ children }: { children: ReactNode }) {
  // Added to the spacing below, so the row stands clear of the room reported here.
  const footRoom = useFootRoom();
  return (
    <>
      <BottomFadeOverlay />
      <View style={[styles.foot, { bottom: footRoom + SPACING.Xs }]}>{children}</View>
    </>
  );
}

/**
 * Being absolute, the row takes no room in the page, which must leave some itself.
 */
const styles = StyleSheet.create({
  foot: {
    position: 'absolute',
    left: SPACING.S,
    right: SPACING.S,
    flexDirection: 'row',
    gap: SPACING.Xxs,
  },
});
