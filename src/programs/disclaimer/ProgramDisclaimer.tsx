import { useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { POPUP_THEME_ID } from '@/constants/texts';
import { HTMLContent } from '@/design/legacy';
import { AppText, FONT_SIZE } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { ProgramDisclaimerControls } from './ProgramDisclaimerControls';
import { ProgramDisclaimerPopup } from './ProgramDisclaimerPopup';

export type ProgramDisclaimerProps = {
  disclaimerTitle?: string;
  disclaimerSubHeader?: string;
  /** HTML */
  disclaimerParagraph?: string;
  onCloseClick: () => void;
  onAcceptClick: () => void;
};

/** What the member agrees to before she trains during a pregnancy or after a birth. */
export function ProgramDisclaimer({
  disclaimerTitle = '',
  disclaimerSubHeader,
  disclaimerParagraph,
  onCloseClick,
  onAcceptClick,
}: ProgramDisclaimerProps) {
  const { height } = useWindowDimensions();
  useEffect(() => {
    TrackingServices.Mparticle.logPopupOpenEvent({
      popup_name: POPUP_THEME_ID.PreNatalDisclaimer,
    });
  }, []);

  return (
    <ProgramDisclaimerPopup title={disclaimerTitle} onClosePressed={onCloseClick}>
      <ScrollView style={[styles.page, { maxHeight: Math.min(580, height - 150) }]}>
        <AppText text={disclaimerSubHeader} fontSize={FONT_SIZE.M} style={styles.lead} />
        <View style={styles.paragraph}>
          <HTMLContent content={disclaimerParagraph} baseFontStyle={styles.text} />
        </View>
        <ProgramDisclaimerControls onAcceptClick={onAcceptClick} />
      </ScrollView>
    </ProgramDisclaimerPopup>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 0 },
  lead: { paddingHorizontal: SPACING.M, paddingBottom: SPACING.S },
  text: { fontSize: 15 },
  paragraph: { padding: SPACING.M, backgroundColor: PrimaryColour.White },
});
