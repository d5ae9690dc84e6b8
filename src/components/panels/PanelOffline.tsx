import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { ChoiceCard } from './ChoiceCard';

const { White } = PrimaryColour;

/** Says that there is no connection. */
export const PanelOffline = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <ChoiceCard isSelected style={style}>
    <View style={styles.row}>
      <SvgIcons type={ICON_TYPE.Info} width={25} height={25} fill={White} />
      <View style={styles.texts}>
        <AppText text="You have no internet connection" color={White} weight={WEIGHT.Bold} />
        <AppText
          text="Please connect and re-launch your app"
          color={White}
          fontSize={FONT_SIZE.S}
        />
      </View>
    </View>
  </ChoiceCard>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxs },
  texts: { flexShrink: 1 },
});
