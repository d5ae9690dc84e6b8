/*
 * Draws a card that can be pressed as a whole, with a small label over a main line and an icon at
 * the end. The main line has the looks of a heading but the role of plain text, so it is not
 * announced as the heading of a section.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NutritionText } from '@/constants/texts';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, H4, LETTER_SPACING, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

/**
 * `style` comes last in the card's list, so it wins over the card's own values, such as its
 * padding.
 */
type CreateYourRecipeCTAProps = { onPress: () => void; style?: StyleProp<ViewStyle> };

/** Invites the member to write a recipe. */
export const CreateYourRecipeCTA = ({ onPress, style }: CreateYourRecipeCTAProps) => (
  <Touchable activeOpacity={0.8} onPress={onPress} style={[Styles.shadowBase, styles.card, style]}>
    <View style={styles.texts}>
      <AppText
        text={NutritionText.RECIPE_BOOK_CTA_LABEL}
        fontSize={FONT_SIZE.Xxs}
        letterSpacing={LETTER_SPACING.Low}
        weight={WEIGHT.SemiBold}
        color={GraysColour.OriginalGray}
      />
      <H4 text={NutritionText.RECIPE_BOOK_CTA_MAIN_TEXT} accessibilityRole="text" />
    </View>
    <SvgIcons type={ICON_TYPE.ExpandIcon} width={20} height={20} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xs,
    padding: SPACING.S,
    borderRadius: 16,
    backgroundColor: PrimaryColour.White,
  },
  texts: { flex: 1, gap: SPACING.Xxxxs },
});
