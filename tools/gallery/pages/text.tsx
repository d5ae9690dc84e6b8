import { StyleSheet, View } from 'react-native';
import {
  AppText,
  BetterTimes,
  FONT_SIZE,
  H1,
  H2,
  H3,
  H4,
  LETTER_SPACING,
  WEIGHT,
  ZaravovadiText,
} from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

const { ActiveBlue, FireOrange, Midnight, Pink, White } = PrimaryColour;
const BODY = ['Xxxs', 'Xxs', 'Xs', 'S', 'R', 'M', 'L'] as const;

export const Page = () => (
  <View style={styles.page}>
    <View>
      {['MAKE', 'EVERY', 'REP'].map((word) => (
        <ZaravovadiText key={word} text={word} fontSize={FONT_SIZE.Mh1} color={ActiveBlue} />
      ))}
      <BetterTimes
        text="Worth it"
        fontSize={FONT_SIZE.Mh1}
        color={FireOrange}
        style={{ marginTop: -23, marginLeft: 88 }}
      />
    </View>
    <View style={styles.dark}>
      <BetterTimes text="Good luck" color={Pink} />
      <ZaravovadiText text="LOWER BODY POWER" color={White} />
    </View>
    <H1>Your week at a glance</H1>
    <H2>Choose the trainer who suits you</H2>
    <H3>Twelve weeks to a stronger you</H3>
    <H4>Today’s workout</H4>
    {BODY.map((size) => (
      <AppText key={size} fontSize={size}>
        {size}: Strong <AppText weight={WEIGHT.SemiBold}>semi-bold</AppText>{' '}
        <AppText weight={WEIGHT.Bold}>bold</AppText> 30 mins · Beginner
      </AppText>
    ))}
    {Object.values(LETTER_SPACING).map((spacing) => (
      <AppText key={spacing} letterSpacing={spacing} weight={WEIGHT.SemiBold} uppercase>
        Start workout {spacing}
      </AppText>
    ))}
    <AppText fontSize={FONT_SIZE.S} color={GraysColour.OriginalGray} textAlign="center">
      By continuing, I acknowledge that I have read and understood the{' '}
      <AppText weight={WEIGHT.SemiBold} underline onPress={() => {}}>
        Terms of Service
      </AppText>{' '}
      and the{' '}
      <AppText color={ActiveBlue} onPress={() => {}}>
        Privacy Policy
      </AppText>
      .
    </AppText>
    <AppText strikeThrough>Two ripe avocados</AppText>
    <AppText numberOfLines={1} ellipsizeMode="tail">
      A title that is much too long for the single line on which it has to stand
    </AppText>
    <AppText style={{ fontSize: 40 }}>A size of its own, on two lines</AppText>
  </View>
);

const styles = StyleSheet.create({
  page: { padding: SPACING.Xs, gap: SPACING.Xxs },
  dark: { padding: SPACING.Xs, backgroundColor: Midnight },
});
