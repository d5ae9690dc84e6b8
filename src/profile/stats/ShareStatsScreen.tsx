/*
 * Shows her stats for one interval and swaps them for a still page when they are to be shared. A
 * press on a tab changes the interval, which feeds both the tiles and the analytics. When
 * ShareButtons sets a share type, the capture area draws ShareStatsPreviewScreen instead of the
 * scrolling page. ShareButtons gets that type back only after the cover has been displayed or has
 * failed, so the order is: choose, draw, wait for the picture, capture.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useFoldingHeader } from '@/components/overview/useFoldingHeader';
import { OptionsNativeModal } from '@/components/photo/OptionsNativeModal';
import { ShareButtons } from '@/components/sharing/ShareButtons';
import type { ShareType } from '@/components/sharing/ShareType';
import { STATS_INTERVAL } from '@/constants/enums';
import { BUTTON_SIZE, ButtonHollow } from '@/design/buttons';
import { Gradient } from '@/design/Gradient';
import { Styles } from '@/design/styles';
import { FONT_SIZE, LETTER_SPACING } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { ViewCapture } from '@/platform/ViewCapture';
import type { ViewCaptureHandle } from '@/platform/ViewCaptureHandle';
import { Analytics } from '@/services/analytics/Analytics';
import { NavBar } from '@/shell/header/NavBar';
import { goToChooseCategorisedProgram } from '@/shell/navigation/openers';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useFootRoom } from '@/shell/screen/TabBarRoom';
import { ShareStatsPreviewScreen } from './ShareStatsPreviewScreen';
import { ShareStatsTileGrid } from './ShareStatsTileGrid';
import { StatsCover } from './StatsCover';
import { useCover } from './useCover';
import { INTERVALS, useStats } from './useStats';

export type ShareStatsParams = { interval?: STATS_INTERVAL } | undefined;

/** What she has reached, to look at and to show to others. */
export function ShareStatsScreen({ navigation, route: { params } }: ScreenProps<'ShareStats'>) {
  const given = params?.interval ?? STATS_INTERVAL.Week;
  // The choice remembers the parameter it was made under. Opened with Week, a press on another tab
  // keeps Week as given and shows that tab. If the parameter then changes, given no longer matches
  // and the new interval wins at once, without an effect to reset the state. Opened again with the
  // same parameter, her choice stays.
  const [choice, setChoice] = useState({ given, interval: given });
  // Whoever opens the page anew may ask for another one.
  const interval = choice.given === given ? choice.interval : given;
  // Null shows the interactive page, a share type the preview.
  const [shareType, setShareType] = useState<ShareType | null>(null);
  // Whether the cover of the preview has settled; until then the share type is held back from
  // ShareButtons.
  const [isPictured, setPictured] = useState(false);
  const { cover, clear, openSheet, sheet } = useCover();
  // The content below starts with a padding of this same height, which keeps the tabs clear of the
  // cover.
  const header = useFoldingHeader(Styles.shareStatsScreenHeroHeight.height);
  const footRoom = useFootRoom();
  const view = useRef<ViewCaptureHandle>(null);
  // Built once for both pages, so the shared image shows the same numbers and interval that she
  // was looking at. useStats is a hook, so this object must be built on every render, not only in
  // one branch.
  const grid = {
    ...useStats(),
    timeInterval: interval,
    chooseProgram: goToChooseCategorisedProgram(navigation),
  };

  // Sent when the screen opens and whenever the interval changes; pressing the tab that is already
  // selected sends nothing.
  useEffect(
    () => Analytics.track('activity tracker viewed', { 'time frame': interval }),
    [interval],
  );

  return (
    <Screen
      navigation={navigation}
      background={PrimaryColour.ActiveBlue}
      underBar
      bar={<NavBar navigation={navigation} transparent canGoBack circleBack hideBackText />}
      over={<OptionsNativeModal {...sheet} />}
    >
      <ViewCapture ref={view} style={styles.page}>
        {shareType ? (
          <ShareStatsPreviewScreen
            {...grid}
            headerImageURI={cover}
            onPictured={() => setPictured(true)}
          />
        ) : (
          <>
            <StatsCover header={header} cover={cover} onFailed={clear} onChange={openSheet} />
            <Animated.ScrollView {...header.scrolling} contentContainerStyle={styles.content}>
              <View role="tablist" style={styles.intervals}>
                {INTERVALS.map((one) => (
                  <ButtonHollow
                    key={one}
                    role="tab"
                    label={one}
                    size={BUTTON_SIZE.Small}
                    fontSize={FONT_SIZE.Xs}
                    letterSpacing={LETTER_SPACING.High}
                    selected={one === interval}
                    outlineColor={
                      one === interval ? PrimaryColour.Midnight : PrimaryColour.ActiveBlue
                    }
                    textColor={one === interval ? PrimaryColour.White : PrimaryColour.Midnight}
                    onPress={() => setChoice({ given, interval: one })}
                  />
                ))}
              </View>
              <ShareStatsTileGrid
                {...grid}
                goToAchievements={() => navigation.navigate('Achievements')}
              />
            </Animated.ScrollView>
          </>
        )}
      </ViewCapture>
      <Gradient
        direction="vertical"
        colors={[`${PrimaryColour.ActiveBlue}00`, PrimaryColour.ActiveBlue]}
        style={[styles.foot, { paddingBottom: footRoom + SPACING.S }]}
      >
        <ShareButtons
          // What is shared is drawn only now, and a picture takes a moment.
          creatingShareImage={isPictured ? shareType : null}
          setCreatingShareImage={(type) => {
            // Without a cover there is nothing to load, so the preview counts as ready at once;
            // with one, onPictured has to report first. It is set anew for each share: a true left
            // over from the last one would let the image be taken before the cover is drawn. React
            // applies both updates in one render, so the old value never meets the new type.
            setPictured(!cover);
            setShareType(type);
          }}
          viewShotRef={view}
          shareTitle="Share Stats"
          hideLogoWhileCreatingImage
          containerStyle={styles.share}
        />
      </Gradient>
    </Screen>
  );
}

/**
 * The foot lies over the scrolling page, so the bottom padding of 100 lets the last tiles be
 * scrolled up from beneath it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PrimaryColour.ActiveBlue },
  content: {
    gap: SPACING.Xs,
    paddingTop: Styles.shareStatsScreenHeroHeight.height + SPACING.Xs,
    paddingBottom: 100,
  },
  intervals: { flexDirection: 'row', justifyContent: 'center', gap: SPACING.Xxxxs },
  // The tiles below answer beside the buttons.
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    pointerEvents: 'box-none',
  },
  share: { pointerEvents: 'box-none' },
});
