/*
 * Draws a popup with one text field, a button that confirms and a button that cancels. It keeps no
 * state: the text, the visibility and the handlers are all passed in from useCreateYourIngredient,
 * and what she types goes straight back there. A press on the backdrop does the same as Cancel.
 */
import { StyleSheet, View } from 'react-native';
import { Input } from '@/components/inputs/Input';
import { TrackingModalWrapper } from '@/components/popups/TrackingModalWrapper';
import { DeviceHeight } from '@/constants/appConstants';
import { ButtonText, RecipeEditorText } from '@/constants/texts';
import { BUTTON_SIZE, Button, ButtonHollow } from '@/design/buttons';
import { PrimaryColour, SPACING } from '@/design/theme';
import { CUSTOM_UNIT_THEME, type useCreateYourIngredient } from './useCreateYourIngredient';

/**
 * Picked from what the hook returns, so a member that is renamed or retyped there stops compiling
 * here.
 */
type CustomUnitModalProps = Pick<
  ReturnType<typeof useCreateYourIngredient>,
  | 'customUnit'
  | 'customUnitModalVisible'
  | 'onCustomUnitChanged'
  | 'onCustomUnitConfirmed'
  | 'closeCustomUnitModal'
>;

/** Lets her name a unit that the wheel does not have. */
export const CustomUnitModal = ({
  customUnit,
  customUnitModalVisible,
  onCustomUnitChanged,
  onCustomUnitConfirmed,
  closeCustomUnitModal,
}: CustomUnitModalProps) => (
  <TrackingModalWrapper
    theme={CUSTOM_UNIT_THEME}
    isVisible={customUnitModalVisible}
    onBackdropPress={closeCustomUnitModal}
    backdropOpacity={0.5}
    style={styles.place}
  >
    <View style={styles.box}>
      <Input
        autoFocus
        placeholder={RecipeEditorText.CUSTOM_UNIT}
        value={customUnit}
        onChangeText={onCustomUnitChanged}
      />
      <Button
        label={RecipeEditorText.SET_CUSTOM_UNIT}
        size={BUTTON_SIZE.Large}
        onPress={onCustomUnitConfirmed}
      />
      <ButtonHollow
        label={ButtonText.CANCEL}
        size={BUTTON_SIZE.Large}
        onPress={closeCustomUnitModal}
      />
    </View>
  </TrackingModalWrapper>
);

/**
 * `place` puts the box near the top instead of the middle: on a device 800 high its margin is 224.
 * That leaves room below for the keyboard, which autoFocus brings up at once.
 */
const styles = StyleSheet.create({
  place: { justifyContent: 'flex-start', marginTop: 0.28 * DeviceHeight },
  box: {
    gap: SPACING.Xxs,
    padding: SPACING.S,
    borderRadius: 20,
    backgroundColor: PrimaryColour.White,
  },
});
