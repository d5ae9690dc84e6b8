import { StyleSheet } from 'react-native';
import { HTMLContent } from '@/design/legacy';
import { PrimaryColour } from '@/design/theme';

/** What is said about a badge. Badges stand on dark ground. */
export const BadgeText = ({ html }: { html?: string | null }) => (
  <HTMLContent content={html} baseFontStyle={styles.text} linkColor={PrimaryColour.IceBlue} />
);

const styles = StyleSheet.create({
  text: { color: PrimaryColour.White, fontSize: 15, textAlign: 'center' },
});
