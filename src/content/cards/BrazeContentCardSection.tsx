/*
 * Picks the component that shows a place's content cards from `contentCardType` alone and hands it
 * `navigation` and `location` through `place`. It loads no cards itself; the chosen component does
 * that, and also decides what an empty place looks like.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CONTENT_CARD_TYPE } from '@/constants/contentModel';
import { CardShapes, CardSizes } from '@/constants/enums';
import { GraysColour, SPACING } from '@/design/theme';
import { isBannerUiContentCard } from '@/services/messaging/contentCards';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { ContentCardBanner } from './ContentCardBanner';
import { HorizontalListCarouselCommon } from './HorizontalListCarouselCommon';
import { LazyContentCardCarousel } from './LazyContentCardCarousel';
import { TopPicks } from './TopPicks';

type BrazeContentCardSectionProps = {
  navigation: Navigation;
  /** One of `CONTENT_CARD_LOCATION`. */
  location: string;
  contentCardType?: CONTENT_CARD_TYPE;
  layoutStyle?: StyleProp<ViewStyle>;
  /** In place of `layoutStyle` for cards in a row. */
  carouselLayoutStyle?: StyleProp<ViewStyle>;
};

/** What the marketing team has for her at a place of the app; nothing when there is none. */
export const BrazeContentCardSection = memo(function BrazeContentCardSection({
  contentCardType,
  layoutStyle,
  carouselLayoutStyle,
  ...place
}: BrazeContentCardSectionProps) {
  // This settles only that it is a banner; `ContentCardBanner` later chooses its form from the
  // `ui_type` of the card it has loaded.
  if (isBannerUiContentCard(contentCardType)) {
    return <ContentCardBanner {...place} style={layoutStyle} />;
  }
  if (contentCardType === CONTENT_CARD_TYPE.CompactVerticalTopPicks) {
    // `layoutStyle` comes last, so a caller can override the padding and the lines.
    return <TopPicks {...place} style={[styles.between, layoutStyle]} />;
  }
  if (contentCardType === CONTENT_CARD_TYPE.HorizontalListCarouselCommon) {
    return <HorizontalListCarouselCommon {...place} style={carouselLayoutStyle} />;
  }
  // Takes whatever type the checks above let through. No `featuredCardLimit` is passed, so this
  // row never shows the link to all cards.
  return (
    <LazyContentCardCarousel
      {...place}
      cardShape={CardShapes.RECT}
      cardSize={CardSizes.M}
      lazyLoadPageSize={4}
      style={carouselLayoutStyle}
      scrollViewStyle={styles.inset}
    />
  );
});

/**
 * The inset of 15 lines the first card up with the heading, whose left margin is also 15.
 */
const styles = StyleSheet.create({
  between: {
    padding: SPACING.S,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: GraysColour.LighterGray,
  },
  inset: { paddingLeft: 15 },
});
