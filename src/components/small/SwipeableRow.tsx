import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Styles } from '@/design/styles';
import { Touchable, type TouchableProps } from '@/design/Touchable';
import { swallowPress } from '@/platform/swallowPress';
import { SwipeableFrame } from './SwipeableFrame';

/** How far an open row stands to the left. */
const OPEN = 55;

type SwipeableRowProps = {
  renderItem: () => ReactNode;
  /** What lies under the right end of the row: a `SwipeableRowAction` that deletes it. */
  renderActionItems?: () => ReactNode;
  /** Without it the row stays where it is. */
  hasActions?: boolean;
};

/** A row that the member draws to the left to reach its actions. */
export const SwipeableRow = ({
  renderItem,
  renderActionItems,
  hasActions = false,
}: SwipeableRowProps) => (
  <SwipeableFrame
    enabled={hasActions}
    overshootFriction={8}
    // A browser would also take the drag for a press on the row.
    onSwipeableWillOpen={swallowPress}
    onSwipeableWillClose={swallowPress}
    renderActions={
      hasActions
        ? (offset) => <Actions offset={offset}>{renderActionItems?.()}</Actions>
        : undefined
    }
  >
    {renderItem()}
  </SwipeableFrame>
);

/** It fills what the row uncovers, and has its icon in the middle. */
export const SwipeableRowAction = (press: Omit<TouchableProps, 'style'>) => (
  <Touchable {...press} style={styles.action} />
);

type ActionsProps = { offset?: SharedValue<number>; children: ReactNode };

/** They grow as the row uncovers them. */
function Actions({ offset, children }: ActionsProps) {
  const growing = useAnimatedStyle(() => {
    const openness = offset ? -offset.get() / OPEN : 1;
    return { opacity: openness, transform: [{ scale: openness }] };
  });
  return (
    <View style={styles.room}>
      <Animated.View style={[Styles.commentActionView, styles.strip, growing]}>
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { width: OPEN },
  strip: { width: '100%' },
  action: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
});
