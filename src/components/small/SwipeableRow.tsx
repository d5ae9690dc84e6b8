import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Styles } from '@/design/styles';
import { useScreenReader } from '@/platform/useScreenReader';

/** How far an open row stands to the left. */
const OPEN = 55;

type SwipeableRowProps = {
  renderItem: () => ReactNode;
  /** What lies under the right end of the row, such as a button that deletes it. */
  renderActionItems?: () => ReactNode;
  /** Without it the row stays where it is. */
  hasActions?: boolean;
};

/** A row that the member draws to the left to reach its actions. */
export function SwipeableRow({
  renderItem,
  renderActionItems,
  hasActions = false,
}: SwipeableRowProps) {
  // A screen reader keeps swipes to itself, and skips what the row covers.
  const hasScreenReader = useScreenReader();
  if (hasActions && hasScreenReader) {
    return (
      <View style={styles.open}>
        <View style={Styles.flex}>{renderItem()}</View>
        <View style={styles.room}>
          <View style={[Styles.commentActionView, styles.strip]}>{renderActionItems?.()}</View>
        </View>
      </View>
    );
  }

  return (
    <Swipeable
      enabled={hasActions}
      overshootFriction={8}
      renderRightActions={
        hasActions
          ? (_progress, offset, row) => (
              <Actions offset={offset} row={row}>
                {renderActionItems?.()}
              </Actions>
            )
          : undefined
      }
    >
      {renderItem()}
    </Swipeable>
  );
}

type ActionsProps = { offset: SharedValue<number>; row: SwipeableMethods; children: ReactNode };

/** They grow as the row uncovers them. A keyboard that comes to them moves the row aside. */
function Actions({ offset, row, children }: ActionsProps) {
  const growing = useAnimatedStyle(() => {
    const openness = -offset.get() / OPEN;
    return { opacity: openness, transform: [{ scale: openness }] };
  });
  return (
    <View onFocus={row.openRight} onBlur={row.close} style={styles.room}>
      <Animated.View style={[Styles.commentActionView, styles.strip, growing]}>
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  open: { flexDirection: 'row' },
  room: { width: OPEN },
  strip: { width: '100%', paddingHorizontal: 4, alignItems: 'center', justifyContent: 'center' },
});
