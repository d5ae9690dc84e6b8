import { StyleSheet } from 'react-native';
import { DashboardText } from '@/constants/texts';
import { H2 } from '@/design/text';
import { SPACING } from '@/design/theme';
import { useProfileData } from '@/services/profile/useProfileData';

export function Greeting() {
  const { first_name } = useProfileData();
  const name = first_name ? `, ${first_name}` : '';
  return <H2 text={`${DashboardText.GREETING}${name}!`} style={styles.greeting} />;
}

const styles = StyleSheet.create({ greeting: { marginHorizontal: SPACING.S } });
