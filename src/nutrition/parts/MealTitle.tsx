/*
 * Stacks two texts: a small line with the time of the day and a heart for a favourite, and below
 * it the name in at most two lines.
 */
import { StyleSheet, View } from 'react-native';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, FONT_SIZE, LETTER_SPACING, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

/**
 * The bar between time and heart needs both. "Lunch" with a favourite gives the time, a bar and
 * the heart; without a slot the heart stands alone.
 */
type MealTitleProps = { slot?: string | null; name: string; isFavourite?: boolean | null };

/** The name of a meal in a row, under its time of the day. */
export const MealTitle = ({ slot, name, isFavourite }: MealTitleProps) => (
  <View style={styles.texts}>
    <View style={styles.line}>
      <AppText text={slot ?? ''} uppercase {...small} />
      {isFavourite && (
        <>
          {!!slot && <AppText text="|" {...small} />}
          <SvgIcons
            type={ICON_TYPE.HeartFilled}
            width={11}
            height={11}
            fill={PrimaryColour.FireOrange}
          />
        </>
      )}
    </View>
    <AppText text={name} weight={WEIGHT.SemiBold} fontSize={FONT_SIZE.M} numberOfLines={2} />
  </View>
);

const small = {
  color: GraysColour.OriginalGray,
  fontSize: FONT_SIZE.Xxs,
  letterSpacing: LETTER_SPACING.Low,
  weight: WEIGHT.Bold,
} as const;

/**
 * `flex: 1` lets long names wrap in the room that the picture leaves.
 */
const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxxs },
});
