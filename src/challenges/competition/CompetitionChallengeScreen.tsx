import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHardwareBack } from '@/components/hooks/useHardwareBack';
import { ShareButtons } from '@/components/sharing/ShareButtons';
import type { ShareType } from '@/components/sharing/ShareType';
import { DataAppText } from '@/components/small/DataAppText';
import { LoadingModal } from '@/components/small/LoadingModal';
import { NavigationScreens } from '@/constants/routes';
import { COMPETITION_CHALLENGE_TEXT } from '@/constants/texts';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import { ViewCapture } from '@/platform/ViewCapture';
import type { ViewCaptureHandle } from '@/platform/ViewCaptureHandle';
import { Analytics } from '@/services/analytics/Analytics';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { askToQuit } from '../askToQuit';
import { paragraphsFor } from '../rules/standing';
import { useCompetitionChallengeTrackingData } from '../state/hooks';
import type { Challenge } from '../types';
import { useChallengePage } from '../useChallengePage';
import { AvatarList } from './AvatarList';
import { ChallengeInfoModal } from './ChallengeInfoModal';
import { CompetitionFoot } from './CompetitionFoot';
import { CompetitionHeader } from './CompetitionHeader';
import { SubChallengeChoice } from './SubChallengeChoice';
import { useBadgeFill } from './useBadgeFill';
import { useQuitCompetition } from './useQuitCompetition';
import { useRegistration } from './useRegistration';

export type CompetitionChallengeParams = {
  challengeId?: string;
  /** The id of a part of the competition, for those who don't know the whole. */
  selectedChallenge?: number;
};

/** The page of a competition: its badge, which fills up, and all ways in, on and out. */
export function CompetitionChallengeScreen({
  navigation,
  route,
}: ScreenProps<'CompetitionChallengeScreen'>) {
  const { challenge, state, failure, reload } = useChallengePage(
    navigation,
    route.params,
    'Failed fetching competition challenge',
  );
  const own = useRegistration(challenge);
  const { registration, subChallenge } = own;
  const isRunning = state?.hasStarted === true && !state.isEarned;
  const fillStep = useBadgeFill(isRunning, subChallenge, registration?.id);
  const { isQuitting, quit } = useQuitCompetition(navigation, challenge, own.forget);
  const [popup, setPopup] = useState<'info' | 'choice'>();
  const [shareType, setShareType] = useState<ShareType | null>(null);
  const page = useRef<ViewCaptureHandle>(null);
  usePreviewedEvents(challenge);

  // Screens of the way that led here may lie below.
  const goHome = () => navigation.navigate(NavigationScreens.DASHBOARD);
  useHardwareBack(goHome);

  const bar = (
    <NavBar
      navigation={navigation}
      transparent
      canGoBack
      circleBack
      hideBackText
      customGoBack={goHome}
    />
  );
  if (!challenge || !state) {
    return <UnloadedScreen navigation={navigation} bar={bar} failure={failure} reload={reload} />;
  }

  const openOwn = () => {
    if (!registration) {
      alert('Error', 'Unable to fetch challenge registration details');
      own.retry();
    } else if (state.hasStarted) {
      navigation.navigate(NavigationScreens.COMPETITION_CHALLENGE_PROGRESS_SCREEN, {
        challenge,
        registration,
      });
    } else {
      setPopup('info');
    }
  };

  return (
    <Screen
      navigation={navigation}
      testID="competitionScreen"
      background={GraysColour.BleakGray}
      signs="light-content"
      underBar
      bar={bar}
      scroll={{ showsVerticalScrollIndicator: false }}
      foot={
        !state.isEarned && (
          <CompetitionFoot
            challenge={challenge}
            state={state}
            onJoin={() =>
              navigation.navigate(NavigationScreens.COMPETITION_CHALLENGE_OVERVIEW_SCREEN, {
                challenge,
              })
            }
            onOpenOwn={openOwn}
            onQuit={() => askToQuit(state.quitQuestion, quit)}
          />
        )
      }
      over={
        <>
          {popup === 'info' && registration && (
            <ChallengeInfoModal
              challenge={challenge}
              challengeRegistration={registration}
              infoText={challenge.joinedChallngeInfo}
              onCloseClick={() => setPopup(undefined)}
              onChangeChallengeClick={() => setPopup('choice')}
            />
          )}
          {popup === 'choice' && (
            <SubChallengeChoice
              challenges={challenge.subChallenges ?? []}
              onCloseClick={() => setPopup(undefined)}
              onChosen={(djangoChallenge, goal) =>
                navigation.push(NavigationScreens.COMPETITION_CHALLENGE_JOIN_SCREEN, {
                  switchChallenge: true,
                  djangoChallenge,
                  sanityChallenge: challenge,
                  goal,
                })
              }
            />
          )}
          <LoadingModal isVisible={isQuitting} />
        </>
      }
    >
      <ViewCapture ref={page} style={styles.page}>
        <CompetitionHeader challenge={challenge} state={state} fillStep={fillStep} />
        <View style={styles.content}>
          {state.isEarned ? (
            <>
              <DataAppText
                text={COMPETITION_CHALLENGE_TEXT.I_COMPLETED_COMPETITION_CHALLENGE}
                data={{ challengeName: challenge.name }}
                fontSize={FONT_SIZE.M}
                weight={WEIGHT.SemiBold}
                textAlign="center"
              />
              <ShareButtons
                creatingShareImage={shareType}
                setCreatingShareImage={setShareType}
                viewShotRef={page}
                shareTitle={challenge.name}
                shareSubject={challenge.name}
              />
            </>
          ) : (
            <>
              {paragraphsFor(challenge, false).map(({ paragraphText }) => (
                <AppText key={paragraphText} text={paragraphText} textAlign="center" />
              ))}
              <Community challenge={challenge} isSubscribed={state.isSubscribed} />
            </>
          )}
        </View>
      </ViewCapture>
    </Screen>
  );
}

/** Who else takes part. */
function Community({ challenge, isSubscribed }: { challenge: Challenge; isSubscribed: boolean }) {
  const { showJoinedUsers, profilePhotos, subChallenges } = challenge;
  const text = isSubscribed ? challenge.communityTextAfterJoined : challenge.communityText;
  const joined = (subChallenges ?? []).reduce((sum, { user_count }) => sum + (user_count ?? 0), 0);
  return (
    <View style={styles.community}>
      {showJoinedUsers && !!profilePhotos?.length && (
        <AvatarList count={3} size={30} avatars={profilePhotos} />
      )}
      <DataAppText
        text={text ?? ''}
        data={{ userJoinedCount: String(joined) }}
        weight={WEIGHT.SemiBold}
        style={styles.communityText}
      />
    </View>
  );
}

function usePreviewedEvents(challenge?: Challenge) {
  const trackingInfo = useCompetitionChallengeTrackingData();
  const nameOfNew = challenge?.status?.isSubscribed ? undefined : challenge?.name;
  useEffect(() => {
    if (!nameOfNew) return;
    Analytics.track('Competition Challenge Previewed', { 'Competition Challenge Name': nameOfNew });
  }, [nameOfNew]);
  useEffect(() => {
    if (trackingInfo) Analytics.track('Competition Challenge Previewed', trackingInfo);
  }, [trackingInfo]);
}

const styles = StyleSheet.create({
  page: { backgroundColor: GraysColour.BleakGray },
  content: { gap: SPACING.Xxs, padding: SPACING.M },
  community: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.Xxxs,
    marginTop: SPACING.Xxs,
  },
  communityText: { flexShrink: 1 },
});
