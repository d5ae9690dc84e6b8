import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour } from '@/design/theme';

type CircleTextSmallProps = {
  text1: string | number;
  text1Subtext?: string;
  text2?: string;
  text3?: string;
  /** Of the texts in the circle. */
  textColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** A figure in a circle, over what it counts. */
export const CircleTextSmall = ({
  text1,
  text1Subtext,
  text2,
  text3,
  textColor = PrimaryColour.White,
  style,
}: CircleTextSmallProps) => (
  <View style={styles.column}>
    <View style={[Styles.circleSmall, styles.circle, style]}>
      <AppText text={text1} color={textColor} fontSize={FONT_SIZE.S} weight={WEIGHT.Bold} />
      {text1Subtext && <AppText text={text1Subtext} color={textColor} fontSize={FONT_SIZE.Xs} />}
    </View>
    <AppText text={text2} fontSize={FONT_SIZE.Xxs} />
    <AppText text={text3} fontSize={FONT_SIZE.Xxs} />
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', marginRight: 10 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 5,
    backgroundColor: PrimaryColour.ActiveBlue,
  },
});
