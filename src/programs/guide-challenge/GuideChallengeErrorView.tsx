import { StyleSheet, View } from 'react-native';
import { WarningTriangleIcon } from '@/components/icons';
import { ButtonText, Errors } from '@/constants/texts';
import { Touchable } from '@/design/Touchable';
import { AppText } from '@/design/text';
import { SPACING } from '@/design/theme';

/** In the place of a challenge that is not there. */
export const GuideChallengeErrorView = ({ onGoBack }: { onGoBack: () => void }) => (
  <View style={styles.view}>
    <AppText text={Errors.GENERIC} textAlign="center" style={styles.message} />
    <Touchable activeOpacity={0.8} onPress={onGoBack} style={styles.back}>
      <WarningTriangleIcon width={30} height={30} />
      <AppText text={ButtonText.RETURN} underline />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.M,
    padding: SPACING.M,
  },
  // Two lines of a like length.
  message: { maxWidth: 280 },
  back: { alignItems: 'center', gap: SPACING.Xxxs },
});
