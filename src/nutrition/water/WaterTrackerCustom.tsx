/*
 * Lets the member type an amount of water in a bottom sheet and add it to the day or take it away.
 * The parent opens the sheet through the ref. The typed text becomes a number in the unit on show,
 * and `finish` turns that into litres before it calls `onAdd` or `onRemove`, so the parent need
 * not know the unit.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { type SheetHandle, TrackedBottomSheet } from '@/components/popups/TrackedBottomSheet';
import { ButtonText, WaterText } from '@/constants/texts';
import { BUTTON_SIZE, Button, ButtonHollow } from '@/design/buttons';
import { AppText, FONT_SIZE, H4 } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { verifyFloatingPointString } from '@/helpers/numbers';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { RaisedTextInputAppend } from './RaisedTextInputAppend';

const POPUP = 'Water Tracker';

type WaterTrackerCustomProps = {
  ref?: Ref<Pick<SheetHandle, 'show'>>;
  isImperial: boolean;
  // Both take litres.
  onAdd: (litres: number) => void;
  /**
   * Gets a positive amount too; the caller makes it a subtraction.
   */
  onRemove: (litres: number) => void;
};

/** Where she enters an amount of her own. */
export function WaterTrackerCustom({ ref, isImperial, onAdd, onRemove }: WaterTrackerCustomProps) {
  const sheet = useRef<SheetHandle>(null);
  const [amount, setAmount] = useState('');
  // Counts for metric members alone: with imperial units the box that switches it is disabled, and
  // both the divisor and the label look at `isImperial` first.
  const [isInLitres, setInLitres] = useState(false);
  // The parent gets `show` and nothing else of the sheet. The sheet is looked up when `show` is
  // called, so it need not be there when the handle is made.
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show() }));

  // How many of the shown unit make a litre: 150 ml give 150 / 1000 = 0.15 litres, and 12 fl oz
  // give 12 / 33.814, about 0.355. The label of the box chooses by the same conditions, and the
  // two must change together.
  const perLitre = isImperial ? 33.814 : isInLitres ? 1 : 1000;
  const entered = Number(verifyFloatingPointString(amount));
  // Below 1 of the unit on show, both buttons are off.
  const isEmpty = entered < 1;

  // Both buttons end here, and differ in the label that is logged and in the callback.
  const finish = (popup_option: string, change: (litres: number) => void) => {
    TrackingServices.Mparticle.logPopupOptionSelected({ popup_name: POPUP, popup_option });
    change(entered / perLitre);
    Keyboard.dismiss();
    // A sheet that closes in another way does not pass here, which is why `onCloseEnd` puts the
    // keyboard away as well.
    sheet.current?.dismiss();
  };

  return (
    <TrackedBottomSheet
      ref={sheet}
      theme={POPUP}
      snapPoints={[0, 300]}
      backdrop="clear"
      onCloseEnd={Keyboard.dismiss}
      renderContent={() => (
        <View style={styles.content}>
          <H4 text={WaterText.CUSTOM_TITLE} />
          <AppText
            text={WaterText.CUSTOM_HINT}
            fontSize={FONT_SIZE.S}
            color={GraysColour.OriginalGray}
          />
          <RaisedTextInputAppend
            placeholder={WaterText.example(isImperial ? 5 : 150)}
            keyboardType="number-pad"
            value={amount}
            onChangeText={setAmount}
            appendContent={isImperial ? 'fl oz' : isInLitres ? 'l' : 'ml'}
            onAppendPress={() => setInLitres(!isInLitres)}
            disabled={isImperial}
          />
          <View style={styles.buttons}>
            <ButtonHollow
              label={ButtonText.REMOVE}
              size={BUTTON_SIZE.Large}
              outlineColor={isEmpty ? GraysColour.GrayMedium : PrimaryColour.ActiveBlue}
              disabled={isEmpty}
              onPress={() => finish(ButtonText.REMOVE, onRemove)}
              style={styles.button}
            />
            <Button
              label={ButtonText.ADD}
              size={BUTTON_SIZE.Large}
              disabled={isEmpty}
              onPress={() => finish(ButtonText.ADD, onAdd)}
              style={styles.button}
            />
          </View>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    gap: SPACING.Xs,
    paddingHorizontal: SPACING.S,
    backgroundColor: PrimaryColour.White,
  },
  buttons: { flexDirection: 'row', gap: SPACING.Xs },
  button: { flex: 1 },
});
