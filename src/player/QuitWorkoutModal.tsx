import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TrackingModalWrapper } from '@/components/popups/TrackingModalWrapper';
import { ButtonText, PlayerText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { pallette, Styles } from '@/design/styles';
import { AppText, H2 } from '@/design/text';
import { SPACING } from '@/design/theme';
import { popupChoice } from '@/services/customerData/popupChoice';

export type QuitWorkoutModalHandle = { show: () => void; dismiss: () => void };

type QuitWorkoutModalProps = {
  ref?: Ref<QuitWorkoutModalHandle>;
  /** They close the question, or leave the screen. */
  quit: () => void;
  stay: () => void;
  /** The way back leads to the player, not to the overview. */
  returnToWorkout: boolean;
  onModalWillHide?: () => void;
};

const NAME = 'Quit Workout';
const choose = popupChoice(NAME);

/** Asks whether she really wants to leave her workout. */
export function QuitWorkoutModal({
  ref,
  quit,
  stay,
  returnToWorkout,
  onModalWillHide,
}: QuitWorkoutModalProps) {
  const [isVisible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({
    show: () => setVisible(true),
    dismiss: () => setVisible(false),
  }));

  const goBack = choose(ButtonText.CANCEL, stay);

  return (
    <TrackingModalWrapper
      theme={NAME}
      isVisible={isVisible}
      onModalWillHide={onModalWillHide}
      onBackButtonPress={goBack}
      backdropColor={pallette.brandNavyOpacityMedium}
      backdropOpacity={1}
    >
      <View style={[Styles.lightbox, styles.box]}>
        <H2 text={PlayerText.DONT_QUIT_NOW} textAlign="center" />
        <AppText text={PlayerText.SURE_TO_QUIT} textAlign="center" style={styles.question} />
        <Button
          label={returnToWorkout ? PlayerText.RETURN_TO_WORKOUT : PlayerText.RETURN_TO_OVERVIEW}
          size={BUTTON_SIZE.Large}
          onPress={goBack}
        />
        <Button
          label={ButtonText.QUIT}
          type={BUTTON_TYPE.Secondary}
          size={BUTTON_SIZE.Large}
          onPress={choose(ButtonText.QUIT, quit)}
        />
      </View>
    </TrackingModalWrapper>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center', gap: SPACING.Xxs, padding: SPACING.S },
  question: { marginBottom: SPACING.Xxxs },
});
