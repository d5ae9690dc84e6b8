import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WorkoutsText } from '@/constants/texts';
import { ICON_SHAPE, ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { H4 } from '@/design/text';
import { useTheme } from '@/design/theme';

type ShareImageFooterProps = {
  /** Called once the logo has its place, so that a picture taken then shows it. */
  onIconLoad?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Tells who sees a shared picture where the app is found. */
export function ShareImageFooter({ onIconLoad, style }: ShareImageFooterProps) {
  const { White } = useTheme().COLOUR.Primary;
  return (
    <View style={style}>
      <View style={styles.column}>
        <H4 text={WorkoutsText.SEARCH} color={White} />
        <View onLayout={() => onIconLoad?.()}>
          <SvgIcons
            type={ICON_TYPE.FullLogo}
            shape={ICON_SHAPE.Rect}
            size={ICON_SIZE.L}
            fill={White}
          />
        </View>
        <H4 text={WorkoutsText.IN_APP_STORE} color={White} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'space-evenly', gap: 8, paddingVertical: 10 },
});
