import { StyleSheet, View } from 'react-native';
import { AppText, FONT_SIZE, WEIGHT, ZaravovadiText } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';

type ScreenTitleBannerProps = { title: string; subtitle: string; labelRight: string };

/** The head of a challenge. */
export const ScreenTitleBanner = ({ title, subtitle, labelRight }: ScreenTitleBannerProps) => (
  <View style={styles.banner}>
    <View style={styles.titles}>
      <ZaravovadiText text={title} accessibilityRole="header" fontSize={FONT_SIZE.H2} uppercase />
      <AppText text={subtitle} />
    </View>
    <AppText text={labelRight} weight={WEIGHT.SemiBold} color={GraysColour.OriginalGray} />
  </View>
);

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxs },
  titles: { flex: 1 },
});
