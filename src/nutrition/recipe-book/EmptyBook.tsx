/*
 * Centres a grey text with space around it, to stand where a list of recipes is empty.
 */
import { StyleSheet } from 'react-native';
import { AppText } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';

export const EmptyBook = ({ text }: { text: string }) => (
  <AppText text={text} textAlign="center" color={GraysColour.OriginalGray} style={styles.text} />
);

const styles = StyleSheet.create({ text: { margin: SPACING.L } });
