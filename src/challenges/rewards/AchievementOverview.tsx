import { format } from 'date-fns/format';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFetched } from '@/components/hooks/useFetched';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { ShareButtons } from '@/components/sharing/ShareButtons';
import type { ShareType } from '@/components/sharing/ShareType';
import { DataAppText } from '@/components/small/DataAppText';
import { TagLabel } from '@/components/small/TagLabel';
import { DeviceWidth } from '@/constants/appConstants';
import { RewardsText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { Gradient } from '@/design/Gradient';
import { styleVariables } from '@/design/styles';
import { AppText, H2 } from '@/design/text';
import { GraysColour, PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { toDate } from '@/helpers/dates';
import { formatLabel } from '@/helpers/formatLabel';
import { alert } from '@/platform/alert';
import { messagingService } from '@/platform/messagingService';
import { ViewCapture } from '@/platform/ViewCapture';
import type { ViewCaptureHandle } from '@/platform/ViewCaptureHandle';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { useRemoteAppSettings } from '@/shell/contexts/RemoteAppSettingsContext';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { required } from '@/shell/screen/required';
import { Screen } from '@/shell/screen/Screen';
import { useFootRoom } from '@/shell/screen/TabBarRoom';
import { AchievementBadge } from './AchievementBadge';
import type { Badge } from './Badge';
import { BadgeText } from './BadgeText';
import { getBadge } from './badges';
import { UnloadedBadges } from './UnloadedBadges';

export type AchievementOverviewParams = {
  /** Missing where only its id is known. */
  badge?: Badge;
  badgeId: string;
};

const { Mparticle } = TrackingServices;

/** A badge by itself: how far she is, what it is for, and what comes with it. */
export function AchievementOverview({ navigation, route }: ScreenProps<'AchievementOverview'>) {
  const { badge: given, badgeId } = route.params;
  const {
    data: badge,
    failure,
    reload,
  } = useFetched(
    required(async (id: string) => (given?.userData ? given : getBadge(id))),
    badgeId,
  );
  const [shareType, setShareType] = useState<ShareType | null>(null);
  const view = useRef<ViewCaptureHandle>(null);
  const ground = useRemoteAppSettings()?.rewards?.screenBgColorCode ?? SecondaryColour.NightDark;
  const { top } = useSafeAreaInsets();
  const footRoom = useFootRoom();
  useViewedEvent(badge);

  const prize = badge?.prize;
  const sendCode = () => {
    if (!prize?.brazeEvent) return;
    messagingService.logCustomEvent(`${prize.brazeEvent}_manual_trigger`, {});
    alert(RewardsText.RESEND_CODE, RewardsText.CODE_SENT_DESCRIPTION_CTA);
  };

  return (
    <Screen
      navigation={navigation}
      testID="achievementOverviewScreen"
      background={ground}
      signs="light-content"
      underBar
      bar={
        <NavBar
          navigation={navigation}
          backgroundColor={ground}
          canGoBack
          circleBack
          hideBackText
        />
      }
    >
      {badge && (
        <>
          <ScrollView contentContainerStyle={{ paddingBottom: prize ? 140 : 100 }}>
            <ViewCapture
              ref={view}
              style={[
                styles.content,
                { backgroundColor: ground, paddingTop: top + styleVariables.baseNavHeight },
              ]}
            >
              <AchievementBadge
                navigation={navigation}
                badge={badge}
                badgeSize={DeviceWidth - DeviceWidth / 15}
                displayTitle={false}
                displayCompleted={badge.userData?.isEarned === true}
              />
              <H2 text={badge.title} color={PrimaryColour.White} textAlign="center" />
              <Standing badge={badge} />
              <View style={styles.text}>
                <BadgeText
                  html={(badge.userData?.isEarned && badge.earnedDescription) || badge.description}
                />
              </View>
              {prize?.imageUrl && !shareType && (
                <View style={styles.prize}>
                  <AdvancedImage
                    url={prize.imageUrl}
                    width={PRIZE_SIZE}
                    height={PRIZE_SIZE}
                    style={styles.prizePicture}
                  />
                </View>
              )}
            </ViewCapture>
          </ScrollView>
          <Gradient
            direction="vertical"
            colors={prize ? [`${ground}00`, ground] : [ground, ground]}
            style={[styles.foot, { paddingBottom: footRoom + SPACING.S }]}
          >
            {prize && badge.userData?.isEarned && !shareType && (
              <Button
                label={RewardsText.RESEND_CODE}
                type={BUTTON_TYPE.Secondary}
                size={BUTTON_SIZE.Large}
                onPress={sendCode}
              />
            )}
            <ShareButtons
              creatingShareImage={shareType}
              setCreatingShareImage={setShareType}
              viewShotRef={view}
              shareTitle={badge.title}
              shareSubject={badge.title}
              logoColor={PrimaryColour.IceBlue}
              buttonColor={SecondaryColour.DarkBlue}
              containerStyle={styles.share}
            />
          </Gradient>
        </>
      )}
      {!badge && (
        <View style={styles.cover}>
          <UnloadedBadges failure={failure} reload={reload} goBack={navigation.goBack} />
        </View>
      )}
    </Screen>
  );
}

/** How far she is, or when and how often she earned it. */
function Standing({ badge: { isProgression, progressionText, userData } }: { badge: Badge }) {
  const { isEarned, earnedAt, earnedCount, progress } = userData ?? {};
  const grey = { color: GraysColour.GrayMedium, textAlign: 'center' } as const;
  return (
    <>
      {!isEarned && isProgression && progress && (
        <DataAppText
          {...grey}
          text={progressionText || '[currentProgressCount] / [requiredProgressCount]'}
          data={{
            currentProgressCount: String(progress.current),
            requiredProgressCount: String(progress.requiredTotal),
          }}
        />
      )}
      {isEarned && earnedAt && (
        <AppText
          {...grey}
          text={formatLabel(RewardsText.EARNED_DATE, format(toDate(earnedAt), 'MMMM do yyyy'))}
        />
      )}
      {!!earnedCount && (
        <TagLabel
          text={formatLabel(RewardsText.EARNED_TIMES, earnedCount)}
          color={PrimaryColour.FireOrange}
        />
      )}
    </>
  );
}

function useViewedEvent(badge?: Badge) {
  useEffect(() => {
    if (!badge) return;
    Mparticle.logUserNavigationEvent(Mparticle.EVENT.AchievementOverviewViewed, {
      achieved: badge.userData?.isEarned === true,
      badge_name: badge.title,
    });
  }, [badge]);
}

const PRIZE_SIZE = DeviceWidth - 40;

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SPACING.Xxs, paddingBottom: SPACING.S },
  text: { width: DeviceWidth, paddingHorizontal: SPACING.S, paddingBottom: 20 },
  prize: { padding: SPACING.S, backgroundColor: PrimaryColour.Midnight },
  prizePicture: { width: PRIZE_SIZE, height: PRIZE_SIZE, borderRadius: 15 },
  foot: { position: 'absolute', bottom: 0, left: 0, right: 0, padding: SPACING.S },
  share: { marginTop: SPACING.Xs },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: SecondaryColour.NightDark },
});
