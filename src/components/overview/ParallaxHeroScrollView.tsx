import type { ReactElement, ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { Styles } from '@/design/styles';
import { getColorForType } from '@/design/workoutTypeColours';
import { HeroWindow } from './HeroWindow';
import { OverviewBar } from './OverviewBar';
import { getOverviewHeroScrollStyles } from './overviewHeroScrollStyles';
import { useFoldingHeader } from './useFoldingHeader';
import { useHasFaded } from './useHasFaded';

type ParallaxHeroScrollViewProps = {
  /** What the page shows. */
  data: { name?: string; image?: string | null };
  goBack: () => void;
  /** The bar takes the colour of the workout's type, on which dark text shows; in that colour the title would not. */
  navTheme?: boolean;
  workoutColour?: string | null;
  /** Stands on the picture. */
  renderHeroImageOverlay?: () => ReactNode;
  renderContent?: (scrollY: Animated.Value) => ReactElement | null;
};

/** A page under a large picture, which makes way for it, with a bar that comes in the picture's place. */
export function ParallaxHeroScrollView({
  data,
  goBack,
  navTheme,
  workoutColour,
  renderHeroImageOverlay,
  renderContent,
}: ParallaxHeroScrollViewProps) {
  const header = useFoldingHeader();
  const [growing, fading] = getOverviewHeroScrollStyles(header.scrollY);
  // What stands on the picture has gone before it comes under the way back.
  const end = 0.6 * header.height;
  const hasFaded = useHasFaded(header.scrollY, end);
  const opacity = header.scrollY.interpolate({
    inputRange: [0, end],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return (
    <View style={Styles.flex}>
      <OverviewBar
        header={header}
        title={data.name}
        color={navTheme ? getColorForType(workoutColour) : undefined}
        goBack={goBack}
        backTestID="scrollOverviewHeroBackBtn"
      />
      <Animated.View pointerEvents="none" style={[styles.hero, growing, fading]}>
        <AdvancedBackgroundImage
          url={data.image}
          alternative={AlternativeImageType.WORKOUT}
          height={Styles.workoutOverviewHeaderHeight.height}
          forcedLoad
        />
      </Animated.View>
      <HeroWindow header={header} />
      <Animated.ScrollView {...header.scrolling} contentContainerStyle={styles.content}>
        <Animated.View style={[Styles.workoutOverviewHeaderHeight, { opacity }]}>
          {!hasFaded && renderHeroImageOverlay?.()}
        </Animated.View>
        {renderContent?.(header.scrollY)}
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { position: 'absolute', top: 0, left: 0, right: 0 },
  content: { paddingBottom: 80 },
});
