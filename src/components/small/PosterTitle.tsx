import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { ValueOf } from '@/constants/valueOf';
import { Styles } from '@/design/styles';
import { BetterTimes, FONT_SIZE, ZaravovadiText } from '@/design/text';
import { useTheme } from '@/design/theme';

/** Which line stands first: the serif or the wide one. */
export const POSTER_LAYOUT = { BETTER_FIRST: 1, BETTER_LAST: 2 } as const;
export type POSTER_LAYOUT = ValueOf<typeof POSTER_LAYOUT>;

type PosterTitleProps = {
  zaravovadiText: string;
  zaravovadiColor?: string;
  zaravovadiSize?: FONT_SIZE;
  zaravovadiStyle?: StyleProp<TextStyle>;
  betterTimesText: string;
  betterTimesColor?: string;
  betterTimeStyle?: StyleProp<TextStyle>;
  betterTimeNumberOfLines?: number;
  layout?: POSTER_LAYOUT;
  style?: StyleProp<ViewStyle>;
};

/** A headline of two faces that overlap. */
export function PosterTitle({
  zaravovadiText,
  zaravovadiColor,
  zaravovadiSize,
  zaravovadiStyle,
  betterTimesText,
  betterTimesColor,
  betterTimeStyle = Styles.overlappingBetterTimes,
  betterTimeNumberOfLines,
  layout = POSTER_LAYOUT.BETTER_LAST,
  style,
}: PosterTitleProps) {
  const { ActiveBlue, FireOrange } = useTheme().COLOUR.Primary;
  const serifLine = (
    <BetterTimes
      text={betterTimesText}
      textAlign="center"
      fontSize={FONT_SIZE.Mh1}
      color={betterTimesColor ?? FireOrange}
      numberOfLines={betterTimeNumberOfLines}
      style={[styles.above, betterTimeStyle]}
    />
  );

  return (
    <View style={[styles.title, style]}>
      {layout === POSTER_LAYOUT.BETTER_FIRST && serifLine}
      <ZaravovadiText
        text={zaravovadiText}
        textAlign="center"
        color={zaravovadiColor ?? ActiveBlue}
        fontSize={zaravovadiSize}
        style={zaravovadiStyle}
      />
      {layout === POSTER_LAYOUT.BETTER_LAST && serifLine}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { alignItems: 'center', justifyContent: 'center' },
  // The serif line lies over the wide one, also when it comes first.
  above: { zIndex: 1 },
});
