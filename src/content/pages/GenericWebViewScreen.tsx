/*
 * Shows HTML in a page that scrolls as a whole, with a picture header that folds into a bar. One
 * folding object ties the parts together: the scroll view feeds it, and the bar, the hero window
 * and PageHero draw from it. The web view reports the height of its text, and the scroll view is
 * made tall enough for it. A header video gets two buttons, one on the picture and one in the bar
 * for when the picture has folded away.
 */
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import type { AlternativeImageType } from '@/components/images/alternativeImages';
import { HeroWindow } from '@/components/overview/HeroWindow';
import { heroMotion } from '@/components/overview/heroMotion';
import { OverviewBar } from '@/components/overview/OverviewBar';
import { useFoldingHeader } from '@/components/overview/useFoldingHeader';
import { GenericWebView } from '@/components/small/GenericWebView';
import { PictureShade } from '@/components/small/PictureShade';
import { DeviceHeight } from '@/constants/appConstants';
import { ImmutableText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, BetterTimes, FONT_SIZE, H2, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { openHeaderVideo } from './openHeaderVideo';

const { White, ActiveBlue, FireOrange } = PrimaryColour;

/** Under the text, for its title and for what stands over the foot of the page. */
const ROOM = 275;

/**
 * Each field may be missing, and what depends on it is then left out or replaced by a default.
 */
export type PageHeader = {
  image?: string | null;
  /** Shown without an image. */
  alternativeImage?: AlternativeImageType;
  /**
   * Also shown in the bar, and handed on to the video when that is opened.
   */
  title?: string | null;
  /** Stands over the title. */
  titlePrefix?: string | null;
  videoUrl?: string | null;
  /**
   * A wish passed to useFoldingHeader; the layout reads the height that comes back from it, so the
   * two must not be mixed.
   */
  height?: number;
  /** In place of the usual way back. */
  goBack?: () => void;
};

/**
 * The subtitle stands in the row of the title and is not shown without one. These are apart from
 * the title in the header, so a page can have both.
 */
type PageBody = { html?: string | null; title?: string | null; subtitle?: string | null };

type GenericWebViewScreenProps = {
  navigation: Navigation;
  header: PageHeader;
  body: PageBody;
  /** Stands over the page. */
  children?: ReactNode;
};

/** A text that editors write in HTML, under a picture that makes way for it. */
export function GenericWebViewScreen({
  navigation,
  header,
  body,
  children,
}: GenericWebViewScreenProps) {
  // Call this once and share the result. A second call would give the bar or the picture a state
  // that the scroll view does not move.
  const folding = useFoldingHeader(header.height);
  // The height is kept together with the text it was measured for, so that it can be told when it
  // is out of date.
  const [measured, setMeasured] = useState<{ html: string; height: number }>();
  // Null and empty text become undefined, which leaves out the web view and turns scrolling off.
  const html = body.html || undefined;
  // When the text changes, the old height no longer matches and counts as 0 until the web view
  // reports again. With a text of 1200 and a header of 250, the content becomes 1200 + 250 + 275 =
  // 1725 high; before the report it is 525, which minHeight raises to the height of the device.
  const bodyHeight = measured && measured.html === html ? measured.height : 0;
  // Undefined without a video, and both buttons are left out by that. The cast is needed because
  // the check on videoUrl does not carry over into the callback.
  const openVideo = header.videoUrl
    ? () => openHeaderVideo(navigation, header.videoUrl as string, header.title)
    : undefined;

  // The button in the bar fades with barOpacity but stays mounted, so it is disabled until the
  // header is folded; otherwise an unseen button could take a press. The top padding of the scroll
  // view equals the height of the header, which lets the text begin right under the picture. The
  // status signs turn dark at the moment of folding.
  return (
    <Screen
      navigation={navigation}
      testID="webViewScreen"
      bar={null}
      underBar
      signs={folding.isFolded ? 'dark-content' : 'light-content'}
      over={children}
    >
      <OverviewBar
        header={folding}
        title={header.title ?? undefined}
        goBack={header.goBack ?? navigation.goBack}
        backTestID="webViewGoBackButton"
      >
        {openVideo && (
          <Animated.View style={{ opacity: folding.barOpacity }}>
            <Touchable
              testID="headerVideoUrlButton"
              aria-label={ImmutableText.PREVIEW}
              hitSlop={SPACING.Xxs}
              disabled={!folding.isFolded}
              onPress={openVideo}
            >
              <SvgIcons type={ICON_TYPE.Play} size={ICON_SIZE.Xs} fill={ActiveBlue} />
            </Touchable>
          </Animated.View>
        )}
      </OverviewBar>
      <HeroWindow header={folding}>
        <PageHero header={header} folding={folding} openVideo={openVideo} />
      </HeroWindow>
      <Animated.ScrollView
        {...folding.scrolling}
        tabIndex={0}
        scrollEnabled={html !== undefined}
        contentContainerStyle={{
          minHeight: DeviceHeight,
          height: bodyHeight + folding.height + ROOM,
          paddingTop: folding.height,
        }}
      >
        {body.title && (
          <View style={styles.titleRow}>
            <H2 text={body.title} style={Styles.flex} />
            <AppText
              text={body.subtitle ?? ''}
              textAlign="right"
              color={GraysColour.OriginalGray}
            />
          </View>
        )}
        {html && (
          <View style={styles.body}>
            <GenericWebView
              html={html}
              setWebViewHeight={(height) => setMeasured({ html, height })}
            />
          </View>
        )}
      </Animated.ScrollView>
    </Screen>
  );
}

/**
 * Takes the same folding object and the same openVideo as the bar, so both buttons do the same
 * thing.
 */
type PageHeroProps = {
  header: PageHeader;
  folding: ReturnType<typeof useFoldingHeader>;
  openVideo?: () => void;
};

/**
 * Draws the picture, its titles and the preview button as one block. With a prefix, that line is
 * white and the title orange; a title alone is white. A prefix without a title is not shown.
 */
function PageHero({
  header: { image, alternativeImage, title, titlePrefix },
  folding: { scrollY, height },
  openVideo,
}: PageHeroProps) {
  // The two styles go on separate layers, moving outside and growing inside, since a second
  // transform on one view would replace the first.
  const { moving, growing } = heroMotion(scrollY, height);
  // With box-none the layers let touches through but their children can still take them. The
  // picture and the titles are set to none, so the preview button is the one thing here that
  // catches a press.
  return (
    <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, moving]}>
      <Animated.View pointerEvents="box-none" style={[styles.growing, growing]}>
        {/* Touches on the picture go to the page below it. */}
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <AdvancedBackgroundImage
            url={image}
            alternative={alternativeImage}
            height={height}
            contentPosition="top"
            forcedLoad
          >
            <PictureShade text="bottom" />
          </AdvancedBackgroundImage>
        </View>
        {title && (
          <View pointerEvents="none" style={styles.titles}>
            {titlePrefix && <H2 text={titlePrefix} color={White} textAlign="center" />}
            <BetterTimes
              text={title}
              fontSize={FONT_SIZE.Mh1}
              color={titlePrefix ? FireOrange : White}
              textAlign="center"
            />
          </View>
        )}
        {openVideo && (
          <Touchable testID="headerVideoUrlButton" onPress={openVideo} style={styles.preview}>
            <SvgIcons type={ICON_TYPE.Play} size={ICON_SIZE.Xs} fill={White} />
            <AppText
              text={ImmutableText.PREVIEW}
              uppercase
              color={White}
              weight={WEIGHT.SemiBold}
            />
          </Touchable>
        )}
      </Animated.View>
    </Animated.View>
  );
}

/**
 * With its origin at the top, the growing layer keeps its upper edge in place when it is scaled
 * and spreads downwards. Its content is pushed to the lower end, so the titles and the button sit
 * near the foot of the picture.
 */
const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    paddingHorizontal: SPACING.S,
    paddingTop: SPACING.S,
  },
  body: { flex: 1, paddingHorizontal: SPACING.S, paddingTop: SPACING.Xxxs },
  // Pulled down, the picture fills the room that the page gives way to.
  growing: {
    ...StyleSheet.absoluteFill,
    transformOrigin: 'top',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: SPACING.Xs,
  },
  titles: { paddingHorizontal: SPACING.S },
  preview: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxxs,
    padding: SPACING.Xxxs,
  },
});
