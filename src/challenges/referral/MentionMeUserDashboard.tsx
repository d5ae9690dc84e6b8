import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFetched } from '@/components/hooks/useFetched';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { DashboardText, Errors } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { AppText, BetterTimes, FONT_SIZE, H1, H3, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { shareLink } from '@/platform/shareLink';
import { BackControl } from '@/shell/header/BackControl';
import type { Navigation, ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { fetchReferralDashboard, SHARE_LINK_TYPES } from './fetchReferralDashboard';

/** The friends whom she has brought along, and her link for more of them. */
export function MentionMeUserDashboard({ navigation }: ScreenProps<'MentionMeUserDashboard'>) {
  const { data, failure, reload } = useFetched(fetchReferralDashboard);
  const { top } = useSafeAreaInsets();
  const { goBack } = useBackNavigation(navigation);
  if (!data) {
    return (
      <UnloadedScreen
        navigation={navigation}
        failure={failure}
        reload={reload}
        errorMsg={Errors.MENTION_ME_DASHBOARD_LOAD_ERROR}
      />
    );
  }

  const { dashboard, setup } = data;
  const { referralStats, offer, shareLinks } = dashboard;
  const share = () => {
    const link = shareLinks?.find(({ type }) => type === SHARE_LINK_TYPES.Generic);
    if (link) shareLink(link.url, 'Share');
  };

  return (
    <Screen navigation={navigation} testID="referralScreen" bar={null} underBar>
      <View style={StyleSheet.absoluteFill}>
        <AdvancedBackgroundImage url={setup.heroImage} width={DeviceWidth} height={DeviceHeight} />
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingTop: top + SPACING.Xxxs }]}
      >
        <View style={styles.back}>
          <BackControl customGoBack={goBack} circleBack hideBackText />
        </View>
        <View style={styles.title}>
          <H1
            text={setup.heroTextLabel}
            color={setup.heroTextColour ?? PrimaryColour.Midnight}
            textAlign="center"
          />
        </View>
        <View style={styles.lower}>
          <View style={styles.card}>
            <AppText text={DashboardText.FRIENDS_REFERRED} weight={WEIGHT.Bold} />
            <BetterTimes
              text={referralStats?.successfulReferrals ?? 0}
              fontSize={FONT_SIZE.H1}
              color={PrimaryColour.ActiveBlue}
            />
            <H3 text={offer?.headline ?? ''} textAlign="center" />
            <AppText text={offer?.description ?? ''} textAlign="center" />
          </View>
          <Button
            label={setup.ctaButtonText}
            type={BUTTON_TYPE.Secondary}
            size={BUTTON_SIZE.Large}
            onPress={share}
          />
        </View>
      </ScrollView>
    </Screen>
  );
}

export const useBackNavigation = (navigation: Navigation) => ({
  goBack: () => navigation.goBack(),
});

const styles = StyleSheet.create({
  back: { alignSelf: 'flex-start' },
  page: { alignItems: 'flex-start', padding: SPACING.S },
  title: { alignSelf: 'stretch', justifyContent: 'center', minHeight: 0.38 * DeviceHeight },
  lower: { alignSelf: 'stretch', gap: SPACING.S },
  card: {
    alignItems: 'center',
    gap: SPACING.Xxs,
    padding: SPACING.M,
    borderRadius: 20,
    backgroundColor: PrimaryColour.White,
  },
});
