/*
 * Asks in a modal whether she would rate the app, with one button to close and one to agree. The
 * component holds no state: it passes its two props to `useRateApp` and draws what comes back, the
 * visibility and the two handlers.
 */
import { StyleSheet, View } from 'react-native';
import { TrackingModalWrapper } from '@/components/popups/TrackingModalWrapper';
import { ButtonText, RateAppText } from '@/constants/texts';
import { BUTTON_SIZE, Button, ButtonHollow } from '@/design/buttons';
import { pallette, Styles } from '@/design/styles';
import { AppText, H1 } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { isIos } from '@/platform/os';
import { useRateApp } from './useRateApp';

/**
 * Both may be left out, and the hook then gets 0 and false.
 */
type RateAppPromptProps = {
  /** In milliseconds. */
  delay?: number;
  rateOnMount?: boolean;
};

export function RateAppPrompt({ delay = 0, rateOnMount = false }: RateAppPromptProps) {
  // The modal stays in the tree and is told whether to show, so the hook alone decides when it
  // comes and goes.
  const { isVisible, close, confirm } = useRateApp(delay, rateOnMount);
  return (
    <TrackingModalWrapper
      theme={RateAppText.POPUP_NAME}
      isVisible={isVisible}
      backdropColor={pallette.brandNavyOpacityMedium}
      backdropOpacity={1}
    >
      <View style={[Styles.lightbox, styles.box]}>
        <H1 text={RateAppText.TITLE} textAlign="center" />
        <AppText
          text={RateAppText.recommend(isIos ? 'App' : 'Play')}
          textAlign="center"
          color={GraysColour.OriginalGray}
        />
        <View style={styles.buttons}>
          <ButtonHollow
            label={ButtonText.CLOSE}
            size={BUTTON_SIZE.Medium}
            onPress={close}
            style={styles.button}
          />
          <Button
            label={ButtonText.YES_STRONG}
            size={BUTTON_SIZE.Medium}
            onPress={confirm}
            style={styles.button}
          />
        </View>
      </View>
    </TrackingModalWrapper>
  );
}

/**
 * With `flex: 1` the two buttons share the row equally, however long their labels are.
 */
const styles = StyleSheet.create({
  box: { alignSelf: 'center', gap: SPACING.Xs, padding: SPACING.S },
  buttons: { flexDirection: 'row', gap: SPACING.Xxs },
  button: { flex: 1 },
});
