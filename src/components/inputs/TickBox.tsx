import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CheckboxTickIcon } from '@/components/icons';
import { Touchable } from '@/design/Touchable';
import { useTheme } from '@/design/theme';

type TickBoxProps = {
  toggle?: () => void;
  selected?: boolean;
  /** Without it the tick is always there, and colours tell the two states apart. */
  showOnlyWhenSelected?: boolean;
  viewBoxFill?: string;
  tickFill?: string;
  boxHeight?: number;
  boxWidth?: number;
  boxRadius?: number;
  /** Half the box when absent, as the width. */
  tickHeight?: number;
  tickWidth?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  'aria-label'?: string;
};

export function TickBox({
  toggle,
  selected = false,
  showOnlyWhenSelected,
  viewBoxFill,
  tickFill,
  boxHeight = 20,
  boxWidth = 20,
  boxRadius = 5,
  tickHeight,
  tickWidth,
  style,
  ...props
}: TickBoxProps) {
  const { Midnight, White } = useTheme().COLOUR.Primary;
  return (
    <Touchable
      role="checkbox"
      aria-checked={selected}
      hitSlop={12}
      {...props}
      onPress={toggle}
      // Without an action of its own it leaves the press to what it stands on.
      disabled={!toggle}
    >
      <View
        style={[
          styles.box,
          {
            width: boxWidth,
            height: boxHeight,
            borderRadius: boxRadius,
            backgroundColor: viewBoxFill ?? Midnight,
          },
          style,
        ]}
      >
        {(selected || !showOnlyWhenSelected) && (
          <CheckboxTickIcon
            width={tickWidth ?? boxWidth / 2}
            height={tickHeight ?? boxHeight / 2}
            fill={tickFill ?? White}
          />
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
