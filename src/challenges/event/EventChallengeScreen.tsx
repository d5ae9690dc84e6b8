import { format } from 'date-fns/format';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { ShareButtons } from '@/components/sharing/ShareButtons';
import type { ShareType } from '@/components/sharing/ShareType';
import { LoadingModal } from '@/components/small/LoadingModal';
import { TagLabel } from '@/components/small/TagLabel';
import { DeviceWidth } from '@/constants/appConstants';
import { STATS_INTERVAL } from '@/constants/enums';
import { NavigationScreens } from '@/constants/routes';
import { CHALLENGE_TEXT } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, WEIGHT } from '@/design/text';
import { PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { toDate } from '@/helpers/dates';
import { ViewCapture } from '@/platform/ViewCapture';
import type { ViewCaptureHandle } from '@/platform/ViewCaptureHandle';
import { Analytics } from '@/services/analytics/Analytics';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { askToQuit } from '../askToQuit';
import { paragraphsFor } from '../rules/standing';
import type { Challenge } from '../types';
import { useChallengePage } from '../useChallengePage';
import { QUARTERLY_NAME, useEventMembership } from './useEventMembership';

export type EventChallengeParams = { challengeId: string };

/** An event: some weeks, a goal, and a badge for whoever reaches it. */
export function EventChallengeScreen({ navigation, route }: ScreenProps<'EventChallengeScreen'>) {
  const { challenge, state, failure, reload } = useChallengePage(
    navigation,
    route.params,
    'Failed fetching challenge',
  );
  const { isBusy, join, quit } = useEventMembership(navigation, challenge);
  const [shareType, setShareType] = useState<ShareType | null>(null);
  const page = useRef<ViewCaptureHandle>(null);

  const name = challenge?.name;
  useEffect(() => {
    if (name)
      Analytics.track('Quarterly Challenge Previewed', { [QUARTERLY_NAME]: name }, false, false);
  }, [name]);

  const bar = <NavBar navigation={navigation} transparent canGoBack circleBack hideBackText />;
  if (!challenge || !state) {
    return <UnloadedScreen navigation={navigation} bar={bar} failure={failure} reload={reload} />;
  }

  const { hasStarted, isEarned, isSubscribed, isJoined, canJoin, quitQuestion } = state;
  const { ctaScreenId, ctaButtonLabel } = challenge;
  const background = challenge.color ?? PrimaryColour.WarmYellow;

  return (
    <Screen
      navigation={navigation}
      testID="eventChallengeScreen"
      background={background}
      underBar
      scroll={{ showsVerticalScrollIndicator: false }}
      bar={bar}
      over={<LoadingModal isVisible={isBusy && isJoined} />}
    >
      <ViewCapture ref={page} style={[styles.page, { backgroundColor: background }]}>
        <AdvancedImage
          url={challenge.backgroundImageUrl}
          width={DeviceWidth}
          height={DeviceWidth / 1.2}
          forcedLoad
          style={styles.header}
        />
        <View style={styles.signs}>
          <AdvancedImage
            url={isEarned ? challenge.badgeImageUrl : challenge.badgePlaceholderImageUrl}
            width={150}
            height={150}
            forcedLoad
            style={styles.badge}
          />
          <AdvancedImage
            url={challenge.logoImageUrl}
            width={160}
            height={120}
            forcedLoad
            contentFit="contain"
            style={styles.logo}
          />
        </View>
        <AppText
          text={statusLine(challenge, hasStarted, isEarned)}
          uppercase
          weight={WEIGHT.SemiBold}
          style={styles.status}
        />
        <View style={styles.box}>
          {isJoined && (
            <TagLabel
              text={CHALLENGE_TEXT.JOINED}
              color={SecondaryColour.Turquoise}
              style={styles.joined}
            />
          )}
          {paragraphsFor(challenge, isEarned).map(({ paragraphText }, place) => (
            <View
              key={paragraphText}
              style={[styles.paragraph, place === 0 && !isEarned && styles.first]}
            >
              <AppText text={paragraphText} textAlign="center" />
            </View>
          ))}
          {isSubscribed && ctaScreenId && !shareType && (
            <Touchable
              role="link"
              onPress={() =>
                navigation.navigate(NavigationScreens.CALENDAR_SCREEN, { screenId: ctaScreenId })
              }
              style={styles.link}
            >
              <AppText
                text={ctaButtonLabel ?? ''}
                weight={WEIGHT.SemiBold}
                style={styles.linkText}
              />
              <SvgIcons type={ICON_TYPE.ArrowRight} size={ICON_SIZE.S} />
            </Touchable>
          )}
        </View>
        <View style={styles.actions}>
          {canJoin && (
            <Button
              label={CHALLENGE_TEXT.JOIN_CHALLENGE}
              size={BUTTON_SIZE.Large}
              busy={isBusy}
              onPress={join}
            />
          )}
          {isJoined && hasStarted && (
            <Button
              label={CHALLENGE_TEXT.VIEW_PROGRESS}
              size={BUTTON_SIZE.Large}
              onPress={() =>
                navigation.navigate(NavigationScreens.SHARE_STATS, {
                  interval: STATS_INTERVAL.Month,
                })
              }
            />
          )}
          {isJoined && (
            <AppText
              role="button"
              text={CHALLENGE_TEXT.QUIT_CHALLENGE}
              textAlign="center"
              weight={WEIGHT.SemiBold}
              onPress={() => askToQuit(quitQuestion, quit)}
              style={styles.quit}
            />
          )}
          {isEarned && (
            <ShareButtons
              creatingShareImage={shareType}
              setCreatingShareImage={setShareType}
              viewShotRef={page}
              shareTitle={challenge.name}
              shareSubject={challenge.name}
            />
          )}
        </View>
      </ViewCapture>
    </Screen>
  );
}

function statusLine({ startDate, endDate }: Challenge, hasStarted: boolean, isEarned: boolean) {
  if (isEarned) return CHALLENGE_TEXT.CHALLENGE_COMPLETED;
  return hasStarted
    ? `${CHALLENGE_TEXT.CHALLENGE_ENDS} ${format(toDate(endDate), 'MMM do')}`
    : `${CHALLENGE_TEXT.CHALLENGE_STARTS} ${format(toDate(startDate), 'MMM do')}`;
}

const clear = { backgroundColor: 'transparent' } as const;

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingBottom: SPACING.L },
  header: { ...clear, width: DeviceWidth, height: DeviceWidth / 1.2 },
  // They stand in the picture.
  signs: { alignItems: 'center', justifyContent: 'flex-end', height: 270, marginTop: -270 },
  badge: { ...clear, width: 150, height: 150 },
  logo: { ...clear, width: 160, height: 120, marginTop: -SPACING.S },
  status: { marginTop: SPACING.S },
  box: {
    alignSelf: 'stretch',
    marginTop: SPACING.M,
    marginHorizontal: SPACING.S,
    borderRadius: 16,
    backgroundColor: PrimaryColour.White,
  },
  joined: { position: 'absolute', top: -14, alignSelf: 'center', zIndex: 1 },
  paragraph: { paddingVertical: SPACING.Xs, paddingHorizontal: SPACING.M },
  first: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: PrimaryColour.WarmYellow,
  },
  link: { flexDirection: 'row', alignItems: 'center', padding: SPACING.S },
  linkText: { flex: 1 },
  actions: { alignSelf: 'stretch', gap: SPACING.Xs, padding: SPACING.S },
  quit: { padding: SPACING.Xxs },
});
