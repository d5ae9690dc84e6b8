import { StyleSheet, View } from 'react-native';
import { BetterTimes, FONT_SIZE, H3, ZaravovadiText } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import { em } from '@/helpers/em';
import type { CountdownCardModel } from '../../rules/DeckModel';

type CountdownMessageProps = {
  card: CountdownCardModel;
  greeting: string;
  nameColour: string;
  nameSize?: FONT_SIZE;
};

/** Explains the test that comes, or wishes her luck. */
export const CountdownMessage = ({
  card: { instructions, firstName },
  greeting,
  nameColour,
  nameSize,
}: CountdownMessageProps) =>
  instructions ? (
    <H3
      text={instructions}
      color={PrimaryColour.White}
      textAlign="center"
      style={styles.instructions}
    />
  ) : (
    <View style={styles.greeting}>
      <BetterTimes
        text={greeting}
        color={PrimaryColour.FireOrange}
        fontSize={FONT_SIZE.Mh1}
        style={styles.accent}
      />
      <ZaravovadiText text={firstName} uppercase color={nameColour} fontSize={nameSize} />
    </View>
  );

const styles = StyleSheet.create({
  instructions: { marginTop: em(2), marginHorizontal: em(2) },
  greeting: { alignItems: 'center' },
  // It overlaps the name.
  accent: { zIndex: 1, marginBottom: -15 },
});
