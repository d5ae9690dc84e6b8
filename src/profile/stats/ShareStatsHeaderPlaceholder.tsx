import { View } from 'react-native';
import { BetterTimes, FONT_SIZE, ZaravovadiText } from '@/design/text';
import { PrimaryColour } from '@/design/theme';

/** Stands on the cover until she chooses a picture. */
export const ShareStatsHeaderPlaceholder = () => (
  <View style={{ alignItems: 'center' }}>
    {['MAKE', 'EVERY', 'REP'].map((word) => (
      <ZaravovadiText
        key={word}
        text={word}
        fontSize={FONT_SIZE.Mh1}
        color={PrimaryColour.ActiveBlue}
      />
    ))}
    <BetterTimes
      text="Worth it"
      fontSize={FONT_SIZE.Mh1}
      color={PrimaryColour.FireOrange}
      style={{ marginTop: -20 }}
    />
  </View>
);
