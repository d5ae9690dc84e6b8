import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { DashboardText, Errors } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button, ButtonIconCircle } from '@/design/buttons';
import { ICON_TYPE } from '@/design/icons';
import { AppText, BetterTimes, FONT_SIZE, H1, H3, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { shareLink } from '@/platform/shareLink';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { useFetched } from '@/shell/screen/useFetched';
import { fetchReferralDashboard, SHARE_LINK_TYPES } from './fetchReferralDashboard';

/** The friends whom she has brought along, and her link for more of them. */
export function MentionMeUserDashboard({ navigation }: ScreenProps<'MentionMeUserDashboard'>) {
  const { data, failure, reload } = useFetched(fetchReferralDashboard);
  const { top } = useSafeAreaInsets();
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
      <View style={[styles.page, { paddingTop: top + SPACING.Xxxs }]}>
        <ButtonIconCircle
          icon={ICON_TYPE.FullArrowLeft}
          iconColor={PrimaryColour.Midnight}
          backgroundColor={PrimaryColour.White}
          onPress={navigation.goBack}
        />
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
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'flex-start', padding: SPACING.S },
  title: { flex: 42, alignSelf: 'stretch', justifyContent: 'center' },
  lower: { flex: 58, alignSelf: 'stretch', gap: SPACING.S },
  card: {
    alignItems: 'center',
    gap: SPACING.Xxs,
    padding: SPACING.M,
    borderRadius: 20,
    backgroundColor: PrimaryColour.White,
  },
});
