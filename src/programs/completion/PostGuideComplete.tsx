import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import programComplete from '@/assets/animations/programComplete.json';
import programConfetti from '@/assets/animations/programConfetti.json';
import weekProgress from '@/assets/animations/weekProgress.json';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { ButtonText, GuideText, ImmutableText } from '@/constants/texts';
import { BUTTON_SIZE, Button, ButtonHollow } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, BetterTimes, FONT_SIZE, WEIGHT, ZaravovadiText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { feUnitTypeFormat } from '@/helpers/units';
import { VectorAnimation } from '@/platform/VectorAnimation';
import { ViewCapture } from '@/platform/ViewCapture';
import type { ViewCaptureHandle } from '@/platform/ViewCaptureHandle';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch } from '@/store/hooks';
import { programCelebrated } from '../state/finishedProgram';
import { useUserGuide } from '../state/useUserGuide';
import type { NextGuideData, UserGuide } from '../types';
import { SharePlatformModal } from './SharePlatformModal';
import { useNextGuide } from './useNextGuide';

export type PostGuideCompleteParams = { nextGuideData?: Partial<NextGuideData> } | undefined;

/** Celebrates the end of her program, and leads on to the next one. */
export function PostGuideComplete({ navigation, route }: ScreenProps<'PostGuideComplete'>) {
  const next = route.params?.nextGuideData ?? {};
  const userGuide = useUserGuide();
  const page = useRef<ViewCaptureHandle>(null);
  const [progressAnimDone, setProgressAnimDone] = useState(false);
  const [confettiAnimCompleted, setConfettiAnimCompleted] = useState(false);
  const [showSharePlatforms, setShowSharePlatforms] = useState(false);
  const { goOn, isBusy } = useNextGuide(navigation, next);
  const dispatch = useAppDispatch();
  const isOnTop = useScreenFocus();
  // She has seen it when she leaves, by whatever way.
  useEffect(
    () => (isOnTop ? () => void dispatch(programCelebrated()) : undefined),
    [dispatch, isOnTop],
  );
  // Her picture of the page shows no buttons.
  const hasButtons = confettiAnimCompleted && !showSharePlatforms;

  const changePlan = () => {
    Analytics.track(analyticsEvent.CHANGE_PLAN_INITIATED);
    navigation.navigate(NavigationScreens.CATEGORISED_PROGRAMS, { explore: false });
  };

  return (
    <Screen
      navigation={navigation}
      bar={null}
      signs="light-content"
      background={PrimaryColour.Midnight}
      over={
        <>
          {!confettiAnimCompleted && (
            <View pointerEvents="none" style={StyleSheet.absoluteFill}>
              <VectorAnimation
                source={programConfetti}
                fit="cover"
                onFinish={() => setConfettiAnimCompleted(true)}
                style={styles.confetti}
              />
            </View>
          )}
          <SharePlatformModal
            show={showSharePlatforms}
            hide={() => setShowSharePlatforms(false)}
            shareTitle={GuideText.PROGRAM_COMPLETED}
            viewShotRef={page}
            onShareComplete={({ platform }) =>
              Analytics.track('Guide Completion Screen Shared', { Platform: platform })
            }
          />
        </>
      }
    >
      <ViewCapture ref={page} testID="postGuideCompleteScreen" style={styles.page}>
        <View style={styles.header}>
          <SvgIcons type={ICON_TYPE.IconLogo} size={ICON_SIZE.L} fill={PrimaryColour.White} />
          {hasButtons && (
            <AppText
              role="button"
              text={ButtonText.SHARE}
              weight={WEIGHT.SemiBold}
              color={PrimaryColour.White}
              onPress={() => setShowSharePlatforms(true)}
            />
          )}
        </View>
        <View style={styles.titles}>
          <ZaravovadiText
            text={GuideText.YOUVE_DONE_IT}
            accessibilityRole="header"
            uppercase
            fontSize={FONT_SIZE.Mh1}
            color={PrimaryColour.White}
            textAlign="center"
          />
          {next.value && (
            <BetterTimes text={next.value} color={PrimaryColour.Pink} textAlign="center" />
          )}
          {userGuide && (
            <AppText
              text={finishedLine(userGuide)}
              weight={WEIGHT.SemiBold}
              color={PrimaryColour.White}
              textAlign="center"
            />
          )}
        </View>
        <View style={styles.celebration}>
          <VectorAnimation
            source={programComplete}
            playing={progressAnimDone}
            style={StyleSheet.absoluteFill}
          />
          {!progressAnimDone && (
            <WeekProgress
              lastWeek={userGuide?.max_week_number}
              onFinish={() => setProgressAnimDone(true)}
            />
          )}
        </View>
        {next.next_guide && (
          <AppText
            text={GuideText.readyForNext(
              [next.next_guide, feUnitTypeFormat(next.next_difficulty)].filter(Boolean).join(' - '),
            )}
            color={PrimaryColour.White}
            textAlign="center"
          />
        )}
        <View style={styles.buttons}>
          {hasButtons && (
            <>
              <Button
                label={next.button_one_text || GuideText.CHANGE_PLAN}
                size={BUTTON_SIZE.Large}
                onPress={changePlan}
              />
              <ButtonHollow
                label={next.button_two_text || GuideText.DASHBOARD}
                size={BUTTON_SIZE.Large}
                busy={isBusy}
                onPress={goOn}
              />
            </>
          )}
        </View>
      </ViewCapture>
    </Screen>
  );
}

/** "Strong From Start - Beginner Program" */
const finishedLine = ({ guide, difficulty }: UserGuide) =>
  [guide.name, '-', feUnitTypeFormat(difficulty), GuideText.PROGRAM].filter(Boolean).join(' ');

type WeekProgressProps = { lastWeek?: number; onFinish: () => void };

const WeekProgress = ({ lastWeek, onFinish }: WeekProgressProps) => (
  <View style={styles.progress}>
    <VectorAnimation source={weekProgress} onFinish={onFinish} style={styles.bar} />
    <View style={styles.weeks}>
      <AppText text={`${ImmutableText.WEEK} 1`} color={PrimaryColour.White} />
      {!!lastWeek && (
        <AppText text={`${ImmutableText.WEEK} ${lastWeek}`} color={PrimaryColour.White} />
      )}
    </View>
  </View>
);

const WIDTH = 0.9 * DeviceWidth;

const styles = StyleSheet.create({
  confetti: { width: '100%', height: '100%' },
  page: { flex: 1, padding: SPACING.S, backgroundColor: PrimaryColour.Midnight },
  header: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  titles: { gap: SPACING.Xxxs, marginTop: SPACING.Xs },
  celebration: {
    width: WIDTH,
    height: 0.4 * DeviceHeight,
    flexShrink: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    marginVertical: SPACING.Xs,
  },
  progress: { gap: SPACING.Xxxs },
  bar: { width: WIDTH, height: WIDTH / 8 },
  weeks: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: SPACING.Xxxs },
  // The page stays as it is when they come.
  buttons: { minHeight: 120, gap: SPACING.Xxs, marginTop: 'auto', paddingTop: SPACING.Xxs },
});
