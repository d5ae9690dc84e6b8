import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NavigationScreens } from '@/constants/routes';
import { ButtonText } from '@/constants/texts';
import { CardText } from '@/constants/texts/cardText';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { AppText, BetterTimes, FONT_SIZE, ZaravovadiText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { getTrainerDisplayName } from '@/helpers/trainers';
import { Analytics } from '@/services/analytics/Analytics';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useUpgradedGuide } from './useUpgradedGuide';

type GuideUpgradeCtaProps = { navigation: Navigation; style?: StyleProp<ViewStyle> };

/** Offers the program that takes the place of the member's own, if there is one. */
export function GuideUpgradeCta({ navigation, style }: GuideUpgradeCtaProps) {
  const upgradedGuide = useUpgradedGuide();
  if (!upgradedGuide) return null;

  const { name, trainer, short_description, access_btn_text } = upgradedGuide;
  const open = () => {
    Analytics.track(`${name} Guide Access CTA Clicked`);
    navigation.navigate(NavigationScreens.GUIDE_UPGRADE_DETAIL, { upgradedGuide });
  };
  return (
    <View testID="upgradeGuideCTA" style={[styles.card, style]}>
      <View>
        <ZaravovadiText text={name} accessibilityRole="header" uppercase fontSize={FONT_SIZE.H3} />
        <BetterTimes
          text={CardText.with(getTrainerDisplayName(trainer))}
          color={PrimaryColour.FireOrange}
          fontSize={FONT_SIZE.H2}
        />
      </View>
      <AppText text={short_description} />
      <Button
        label={access_btn_text || ButtonText.ACCESS_NOW}
        size={BUTTON_SIZE.Small}
        onPress={open}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: SPACING.Xxs,
    padding: SPACING.S,
    borderRadius: 20,
    backgroundColor: PrimaryColour.WarmYellow,
  },
  button: { alignSelf: 'flex-start' },
});
