import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ParallaxHeroScrollView } from '@/components/overview/ParallaxHeroScrollView';
import { ActionConfirmModal } from '@/components/popups/ActionConfirmModal';
import { FootButton } from '@/components/small/FootButton';
import {
  OVERVIEW_SCROLL_MAX_THRESHOLD,
  OVERVIEW_SCROLL_MIN_THRESHOLD,
} from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { AlertText, ButtonText, Errors, GuideText } from '@/constants/texts';
import { Styles } from '@/design/styles';
import { AppText } from '@/design/text';
import { SPACING } from '@/design/theme';
import { getTrainerDisplayName, withNames } from '@/helpers/trainers';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { getCurrentGuideWeek } from '@/services/profile/getCurrentGuideWeek';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch } from '@/store/hooks';
import { findGuidePhases } from '../api/guides';
import { updateGuideWeekNumber } from '../api/updateGuideWeekNumber';
import { choiceForUpgrade } from '../rules/upgrade';
import { useCurrentGuideWeek } from '../state/useCurrentGuideWeek';
import { useUserGuide } from '../state/useUserGuide';
import type { GuideUpgrade } from '../types';
import { TitleWithBanner } from './TitleWithBanner';

export type GuideUpgradeDetailParams = { upgradedGuide: GuideUpgrade };

/** The program that can take the place of hers, and the way into it. */
export function GuideUpgradeDetail({ navigation, route }: ScreenProps<'GuideUpgradeDetail'>) {
  const { upgradedGuide } = route.params;
  const { name, trainer, description } = upgradedGuide;
  const dispatch = useAppDispatch();
  const userGuide = useUserGuide();
  const currentWeek = useCurrentGuideWeek();
  const [isAsking, setAsking] = useState(false);
  const [isFetching, setFetching] = useState(false);

  const ask = () => {
    Analytics.track(`${name} Guide Upgrade CTA Clicked`);
    setAsking(true);
  };

  const upgrade = async () => {
    Analytics.track(`${name} Guide Upgrade Confirm CTA Clicked`);
    setFetching(true);
    const phases = await dispatch(findGuidePhases(upgradedGuide.id));
    // The app may have been open for weeks.
    await updateGuideWeekNumber();
    const week = await dispatch(getCurrentGuideWeek()).catch(() => undefined);
    setFetching(false);
    setAsking(false);
    if (!navigation.isFocused()) return;
    const choice = choiceForUpgrade(upgradedGuide, phases, userGuide);
    if (!choice.phases.length) return alert(Errors.ERROR, Errors.GUIDE_PHASE_GET_ERROR);
    navigation.navigate(NavigationScreens.GUIDE_OVERVIEW, {
      guide: upgradedGuide,
      upgrade: true,
      changePlan: true,
      preSelectCurrentWeek: week ?? currentWeek,
      ...choice,
    });
  };

  return (
    <Screen
      navigation={navigation}
      testID="guideUpgradeDetailScreen"
      bar={null}
      underBar
      foot={<FootButton label={ButtonText.UPGRADE_PROGRAM} onPress={ask} />}
      over={
        <ActionConfirmModal
          isVisible={isAsking}
          theme={ButtonText.UPGRADE_PROGRAM}
          title={AlertText.ARE_YOU_SURE}
          description={GuideText.confirmUpgrade(userGuide?.guide.name ?? '', name)}
          declineText={ButtonText.BACK}
          actionInProgress={isFetching}
          onConfirm={upgrade}
          onDecline={() => setAsking(false)}
        />
      }
    >
      <ParallaxHeroScrollView
        data={upgradedGuide}
        goBack={() => navigation.pop()}
        renderContent={(scrollY) => (
          <View style={styles.content}>
            <Animated.View style={{ opacity: fading(scrollY) }}>
              <TitleWithBanner
                title={name}
                subtitle={withNames(getTrainerDisplayName(trainer))}
                bannerText={GuideText.UPGRADED_BANNER_TEXT}
              />
            </Animated.View>
            <AppText text={description ?? ''} />
          </View>
        )}
      />
    </Screen>
  );
}

const { height } = Styles.workoutOverviewHeaderHeight;

/** The title goes as the bar with the same title comes. */
const fading = (scrollY: Animated.Value) =>
  scrollY.interpolate({
    inputRange: [height * OVERVIEW_SCROLL_MIN_THRESHOLD, height * OVERVIEW_SCROLL_MAX_THRESHOLD],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });

const styles = StyleSheet.create({
  content: { gap: SPACING.S, padding: SPACING.M },
});
