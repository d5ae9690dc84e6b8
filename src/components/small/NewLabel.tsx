import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ValueOf } from '@/constants/valueOf';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour } from '@/design/theme';

/** A corner of a card. */
export const POSITION = { TopLeft: 1, TopRight: 2, BottomLeft: 3, BottomRight: 4 } as const;
export type POSITION = ValueOf<typeof POSITION>;

const CORNERS: Record<POSITION, ViewStyle> = {
  [POSITION.TopLeft]: { top: 10, left: 10 },
  [POSITION.TopRight]: { top: 10, right: 10 },
  [POSITION.BottomLeft]: { bottom: 10, left: 10 },
  [POSITION.BottomRight]: { bottom: 10, right: 10 },
};

type NewLabelProps = {
  /** Without one the label stands at the start of its line. */
  position?: POSITION;
  style?: StyleProp<ViewStyle>;
};

export const NewLabel = ({ position, style }: NewLabelProps) => (
  <View
    style={[
      Styles.newIconText,
      position ? [styles.inCorner, CORNERS[position]] : styles.inLine,
      style,
    ]}
  >
    <AppText
      text="NEW"
      color={PrimaryColour.FireOrange}
      fontSize={FONT_SIZE.Xs}
      weight={WEIGHT.SemiBold}
      textAlign="center"
    />
  </View>
);

const styles = StyleSheet.create({
  inCorner: { position: 'absolute' },
  inLine: { alignSelf: 'flex-start' },
});
