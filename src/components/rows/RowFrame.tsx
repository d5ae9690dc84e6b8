import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { styleVariables } from '@/design/styles';
import { Touchable, type TouchableProps } from '@/design/Touchable';
import { SPACING } from '@/design/theme';

export type RowFrameProps = Pick<TouchableProps, 'role' | 'aria-checked'> & {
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
  /** Buttons at the end of the row. An iPhone reads out what can be pressed as one, so they stand beside that. */
  buttons?: ReactNode;
  /** The texts, one below the other. */
  children?: ReactNode;
};

/** What the rows of lists stand in. */
export function RowFrame({
  // A button could not hold others in a browser.
  role = 'link',
  'aria-checked': isChecked,
  onPress,
  activeOpacity = 1,
  disabled,
  testID,
  style,
  left,
  right,
  buttons,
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
        {buttons}
      </View>
    );
  }
  const press = {
    role,
    'aria-checked': isChecked,
    activeOpacity,
    disabled,
    onPress: () => onPress(),
  };
  return buttons ? (
    <View testID={testID} style={rowStyle}>
      <Touchable {...press} style={styles.press}>
        {content}
      </Touchable>
      {buttons}
    </View>
  ) : (
    <Touchable {...press} testID={testID} style={rowStyle}>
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
  press: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    // It reaches to the edges of the row.
    padding: styleVariables.paddingBase,
    margin: -styleVariables.paddingBase,
  },
  texts: { flex: 1, justifyContent: 'center' },
});
