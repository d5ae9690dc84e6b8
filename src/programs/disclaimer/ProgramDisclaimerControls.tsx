import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TickBox } from '@/components/inputs/TickBox';
import { ButtonText, GuideText, POPUP_THEME_ID } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { TrackingServices } from '@/services/customerData/TrackingServices';

/** The way on, which opens when she agrees. */
export function ProgramDisclaimerControls({ onAcceptClick }: { onAcceptClick: () => void }) {
  const [isAccepted, setAccepted] = useState(false);
  const toggle = () => {
    TrackingServices.Mparticle.logPopupOptionSelected({
      popup_name: POPUP_THEME_ID.PreNatalDisclaimer,
      popup_option: !isAccepted,
    });
    setAccepted(!isAccepted);
  };

  return (
    <>
      <Touchable role="checkbox" aria-checked={isAccepted} onPress={toggle} style={styles.row}>
        <View aria-hidden>
          <TickBox
            selected={isAccepted}
            viewBoxFill={isAccepted ? undefined : PrimaryColour.White}
            style={styles.box}
          />
        </View>
        <AppText
          text={GuideText.ACCEPT_DISCLAIMER_TERMS}
          fontSize={FONT_SIZE.M}
          style={styles.terms}
        />
      </Touchable>
      <View style={styles.button}>
        <Button
          label={ButtonText.CONTINUE}
          size={BUTTON_SIZE.Large}
          disabled={!isAccepted}
          onPress={onAcceptClick}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xs,
    paddingHorizontal: SPACING.M,
    paddingVertical: SPACING.S,
    backgroundColor: PrimaryColour.White,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: GraysColour.LighterGray,
  },
  box: { borderWidth: 1, borderColor: PrimaryColour.Midnight },
  terms: { flex: 1 },
  button: { padding: SPACING.M },
});
