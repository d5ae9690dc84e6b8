import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionBottomSheet, type ActionSheetHandle } from '@/components/popups/ActionBottomSheet';
import { PopupTitleHeader } from '@/components/popups/PopupTitleHeader';
import { OptionSelectRow } from '@/components/rows/OptionSelectRow';
import { DeviceHeight } from '@/constants/appConstants';
import { ButtonText, GuideText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { FONT_SIZE } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import type { GuidePhase } from '../types';

type OptionalPhaseBottomSheetProps = {
  /** Opens the sheet with what there is to choose between. */
  phase?: GuidePhase | null;
  /** Also gets whether she wants to do the phase. */
  onOptionSelected: (isOptionalPhase: boolean, phase: GuidePhase) => void;
  /** The sheet has closed. */
  onHidePhaseSelector: () => void;
  exploreMode?: boolean;
  customBtnLabel?: string;
  /** The name of the pop-up in analytics. */
  theme: string;
};

// On a small phone too she sees that there is more than one.
const HEIGHT = Math.max(DeviceHeight * 0.45, 360);

/** Asks where she wants to begin in a program whose first weeks may be left out. */
export function OptionalPhaseBottomSheet({
  phase,
  onOptionSelected,
  onHidePhaseSelector,
  exploreMode,
  customBtnLabel,
  theme,
}: OptionalPhaseBottomSheetProps) {
  const sheet = useRef<ActionSheetHandle>(null);
  const options = phase?.optional_metadata ?? [];
  const [chosen, setChosen] = useState<number>();
  const selected = options.find(({ id }) => id === chosen) ?? options[0];

  const isWanted = options.length > 0;
  useEffect(() => {
    if (isWanted) sheet.current?.show();
    else sheet.current?.dismiss();
  }, [isWanted]);

  const goOn = () => {
    if (!phase) return;
    TrackingServices.Mparticle.logPopupOptionSelected({
      popup_name: theme,
      popup_option: selected?.title ?? ButtonText.VIEW_PROGRAM,
    });
    onOptionSelected(selected?.is_optional_phase === true, phase);
  };

  const label = exploreMode ? ButtonText.VIEW_PROGRAM : ButtonText.START_PROGRAM;
  return (
    <ActionBottomSheet
      ref={sheet}
      theme={theme}
      snapPoints={[0, HEIGHT]}
      color={PrimaryColour.White}
      headerStyle={styles.handle}
      onCloseEnd={onHidePhaseSelector}
      renderContent={() => (
        <View style={styles.content}>
          <PopupTitleHeader
            title={GuideText.OPT_FOUNDATION_CLASS_TITLE}
            fontSize={FONT_SIZE.L}
            onClosePressed={() => sheet.current?.dismiss()}
          />
          <ScrollView style={styles.options}>
            {options.map((option, place) => (
              <OptionSelectRow
                key={option.id}
                option={option}
                selected={option === selected}
                noBorder={place === options.length - 1}
                onPress={() => setChosen(option.id)}
              />
            ))}
          </ScrollView>
          <Button
            label={customBtnLabel ?? label}
            type={customBtnLabel ? BUTTON_TYPE.Secondary : BUTTON_TYPE.Primary}
            size={BUTTON_SIZE.Large}
            onPress={goOn}
            style={styles.button}
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  handle: { backgroundColor: PrimaryColour.White },
  content: { flex: 1, backgroundColor: PrimaryColour.White },
  options: { flex: 1, paddingHorizontal: SPACING.M },
  button: { marginHorizontal: SPACING.M, marginVertical: SPACING.S },
});
