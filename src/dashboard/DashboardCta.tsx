import { StyleSheet } from 'react-native';
import { SPACING } from '@/design/theme';
import { GuideUpgradeCta } from '@/programs/cards/GuideUpgradeCta';
import type { Navigation } from '@/shell/navigation/screenNavigation';

/** The program that takes the place of hers, where there is one. */
export const DashboardCta = ({ navigation }: { navigation: Navigation }) => (
  <GuideUpgradeCta navigation={navigation} style={styles.inset} />
);

const styles = StyleSheet.create({ inset: { marginHorizontal: SPACING.S } });
