import { View } from 'react-native';
import { WorkoutsText } from '@/constants/texts';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { SecondaryColour } from '@/design/theme';

/** Her best earlier result of a benchmark. */
export const ToBeat = ({ result }: { result: string }) => (
  <View>
    <AppText
      text={WorkoutsText.TO_BEAT}
      fontSize={FONT_SIZE.Xs}
      textAlign="center"
      color={SecondaryColour.Turquoise}
    />
    <AppText
      text={result}
      fontSize={FONT_SIZE.S}
      weight={WEIGHT.SemiBold}
      textAlign="center"
      color={SecondaryColour.Turquoise}
    />
  </View>
);
