import { StyleSheet, View } from 'react-native';
import { TickBox } from '@/components/inputs';
import { ONBOARDING_TEXT } from '@/constants/texts';
import { AppText, FONT_SIZE } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

type MarketingOptOutProps = { isTicked: boolean; onToggle: () => void };

/** Whoever ticks it gets no mail with hints and offers. */
export const MarketingOptOut = ({ isTicked, onToggle }: MarketingOptOutProps) => (
  <View style={styles.row}>
    <TickBox
      testID="marketingOptOut"
      aria-label={ONBOARDING_TEXT.CommunicationPreference}
      selected={isTicked}
      showOnlyWhenSelected
      toggle={onToggle}
      boxWidth={16}
      boxHeight={16}
      boxRadius={3}
      viewBoxFill={isTicked ? PrimaryColour.Midnight : GraysColour.BleakGray}
      style={styles.box}
    />
    <AppText
      text={ONBOARDING_TEXT.CommunicationPreference}
      fontSize={FONT_SIZE.S}
      color={GraysColour.OriginalGray}
      style={styles.text}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.Xxs },
  box: { marginTop: 2, borderWidth: 1, borderColor: PrimaryColour.Midnight },
  text: { flex: 1 },
});
