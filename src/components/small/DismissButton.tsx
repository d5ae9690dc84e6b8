import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour } from '@/design/theme';

type DismissButtonProps = {
  'aria-label': string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The cross in the corner of a card that she can send away. It is seen on any picture. */
export const DismissButton = ({ style, ...press }: DismissButtonProps) => (
  <Touchable {...press} activeOpacity={1} hitSlop={12} style={[styles.disc, style]}>
    <SvgIcons type={ICON_TYPE.CloseIcon} size={ICON_SIZE.S} fill={PrimaryColour.Midnight} />
  </Touchable>
);

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    top: 10,
    right: 10,
    padding: 5,
    borderRadius: 14,
    backgroundColor: PrimaryColour.White,
  },
});
