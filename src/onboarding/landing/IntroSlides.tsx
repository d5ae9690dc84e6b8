import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { DeviceWidth } from '@/constants/appConstants';
import { AppText, BetterTimes, ZaravovadiText } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { dragByMouse } from '@/platform/dragByMouse';
import type { IntroSlide } from '../api/introSlides';
import { useIsDrawn } from './useIsDrawn';

type IntroSlidesProps = { slides: IntroSlide[]; onChange: (place: number) => void };

/** One slide for each width of the screen. What she reads first comes first: pictures and further slides follow it. */
export function IntroSlides({ slides, onChange }: IntroSlidesProps) {
  const isDrawn = useIsDrawn();
  const pager = useRef<ScrollView>(null);
  useEffect(() => dragByMouse(pager.current), []);

  return (
    <ScrollView
      ref={pager}
      testID="landingSwiper"
      horizontal
      tabIndex={0}
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) =>
        onChange(Math.round(nativeEvent.contentOffset.x / DeviceWidth))
      }
      style={styles.pager}
    >
      {(isDrawn ? slides : slides.slice(0, 1)).map((slide) => (
        <Slide key={slide.image ?? slide.description} {...slide} hasPicture={isDrawn} />
      ))}
    </ScrollView>
  );
}

type SlideProps = IntroSlide & { hasPicture: boolean };

const Slide = ({ title, subtitle, description, image, hasPicture }: SlideProps) => (
  <View style={styles.slide}>
    <View style={styles.top}>
      {hasPicture && image && (
        <AdvancedBackgroundImage
          url={image}
          width={DeviceWidth}
          height={PICTURE_HEIGHT}
          forcedLoad
          noPlaceholderBackground
        />
      )}
    </View>
    <ZaravovadiText
      text={title}
      fontSize="H3"
      weight="Bold"
      textAlign="center"
      uppercase
      accessibilityRole="header"
      style={styles.title}
    />
    <BetterTimes
      text={subtitle}
      fontSize="Mh3"
      color={PrimaryColour.ActiveBlue}
      textAlign="center"
      style={styles.subtitle}
    />
    <AppText
      text={description}
      fontSize="M"
      color={GraysColour.OriginalGray}
      textAlign="center"
      style={styles.description}
    />
  </View>
);

const PICTURE_HEIGHT = 232;

const styles = StyleSheet.create({
  pager: { flexGrow: 0 },
  slide: { width: DeviceWidth },
  top: { width: DeviceWidth, height: DeviceWidth - 48, justifyContent: 'flex-end' },
  title: { marginTop: SPACING.S, paddingHorizontal: SPACING.Xs, paddingBottom: 14 },
  // Overlaps the lower edge of the title.
  subtitle: { marginTop: -23 },
  description: { marginTop: SPACING.Xxxs, paddingHorizontal: SPACING.L },
});
