import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableProps } from 'react-native-gesture-handler/ReanimatedSwipeable';
import type { SharedValue } from 'react-native-reanimated';
import { Styles } from '@/design/styles';
import { useScreenReader } from '@/platform/useScreenReader';

type SwipeableFrameProps = Omit<SwipeableProps, 'renderRightActions'> & {
  /**
   * Draws what lies under the right end of the row. `offset` is how far the row has moved; there is
   * none where the actions stand beside the row.
   */
  renderActions?: (offset?: SharedValue<number>) => ReactNode;
};

/** Lets a row be drawn to the left. A screen reader and a keyboard reach its actions too. */
export function SwipeableFrame({ renderActions, children, ...props }: SwipeableFrameProps) {
  // A screen reader keeps swipes to itself, and skips what the row covers.
  const hasScreenReader = useScreenReader();
  if (renderActions && hasScreenReader) {
    return (
      <View style={styles.row}>
        <View style={Styles.flex}>{children}</View>
        {renderActions()}
      </View>
    );
  }
  return (
    <Swipeable
      {...props}
      renderRightActions={
        renderActions &&
        ((_progress, offset, row) => (
          // A keyboard that comes to them moves the row aside.
          <View onFocus={row.openRight} onBlur={row.close} style={styles.row}>
            {renderActions(offset)}
          </View>
        ))
      }
    >
      {children}
    </Swipeable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
