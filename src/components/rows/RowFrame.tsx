import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { styleVariables } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { SPACING } from '@/design/theme';

export type RowFrameProps = {
  testID?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** The opacity while it is pressed. */
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  /** Stands before the texts. */
  left?: ReactNode;
  /** Stands behind the texts. */
  right?: ReactNode;
  /** The texts, one below the other. */
  children?: ReactNode;
};

/** What the rows of lists stand in. */
export function RowFrame({
  onPress,
  activeOpacity = 1,
  disabled,
  testID,
  style,
  left,
  right,
  children,
}: RowFrameProps) {
  const content = (
    <>
      {left}
      <View style={styles.texts}>{children}</View>
      {right}
    </>
  );
  const rowStyle = [styles.row, style];
  if (!onPress) {
    return (
      <View testID={testID} style={rowStyle}>
        {content}
      </View>
    );
  }
  return (
    <Touchable
      // A button could not hold others in a browser.
      role="link"
      testID={testID}
      activeOpacity={activeOpacity}
      disabled={disabled}
      onPress={() => onPress()}
      style={rowStyle}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    minHeight: 52,
    padding: styleVariables.paddingBase,
  },
  texts: { flex: 1, justifyContent: 'center' },
});
