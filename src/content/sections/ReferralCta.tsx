import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CardTouchable } from '@/components/cards/CardTouchable';
import {
  ACTION_CONFIRM_MODAL_BTN_TYPES,
  ActionConfirmModal,
} from '@/components/popups/ActionConfirmModal';
import { NavigationScreens } from '@/constants/routes';
import { AlertText } from '@/constants/texts';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { updateUserProfile } from '@/services/profile/profile';
import { useProfileData } from '@/services/profile/useProfileData';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import { fetchReferralCtaMetadata, type ReferralCtaMetadata } from '../api/referral';
import { ActionPill } from '../cards/ActionPill';

type ReferralCtaProps = {
  navigation: Navigation;
  label?: string | null;
  buttonLabel?: string | null;
  bgColor?: string | null;
  buttonBgColor?: string | null;
  style?: StyleProp<ViewStyle>;
};

/** Leads to the referral program, after her consent. Where nothing else is given it has the server's texts. */
export function ReferralCta({ navigation, style, ...given }: ReferralCtaProps) {
  const dispatch = useAppDispatch();
  const { referral_program_consent: hasConsented } = useProfileData();
  const [isAsked, setAsked] = useState(false);
  const [texts, setTexts] = useState<ReferralCtaMetadata>();

  const { label, buttonLabel, bgColor, buttonBgColor } = given;
  const isBare = !label && !buttonLabel && !bgColor && !buttonBgColor;
  useEffect(() => {
    if (isBare) fetchReferralCtaMetadata().then(setTexts);
  }, [isBare]);
  if (isBare && !texts?.isCtaActive) return null;

  const open = () => navigation.navigate(NavigationScreens.MENTION_ME_USER_DASHBOARD);
  const consent = () => {
    setAsked(false);
    // Should it fail, she is asked again the next time.
    dispatch(updateUserProfile({ referral_program_consent: true })).catch(() => {});
    open();
  };

  return (
    <>
      <CardTouchable
        activeOpacity={0.8}
        onPress={() => (hasConsented ? open() : setAsked(true))}
        style={[styles.bar, bgColor && { backgroundColor: bgColor }, style]}
      >
        <SvgIcons type={ICON_TYPE.Gift} fill={PrimaryColour.White} />
        <AppText
          text={label || (texts?.ctaDescription ?? '')}
          fontSize={FONT_SIZE.M}
          weight={WEIGHT.SemiBold}
          color={PrimaryColour.White}
          style={Styles.flex}
        />
        <ActionPill
          label={buttonLabel || texts?.ctaButtonText}
          color={buttonBgColor || SecondaryColour.MidBlue}
        />
      </CardTouchable>
      <ActionConfirmModal
        isVisible={isAsked}
        theme="Referral Consent"
        title={AlertText.REFERRAL_OPT_IN_TITLE}
        description={AlertText.REFERRAL_OPT_IN_DESCRIPTION}
        cancelActionButtonType={ACTION_CONFIRM_MODAL_BTN_TYPES.CancelUnderline}
        onConfirm={consent}
        onDecline={() => setAsked(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    paddingHorizontal: SPACING.Xs,
    paddingVertical: SPACING.Xs,
    borderRadius: 12,
    // White texts stand on it.
    backgroundColor: PrimaryColour.Midnight,
  },
});
