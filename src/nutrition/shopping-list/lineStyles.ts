import { StyleSheet } from 'react-native';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

/** What the lines of the list have in common, whoever wrote them. */
export const lineStyles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
    backgroundColor: PrimaryColour.White,
  },
  text: { flex: 1 },
});
