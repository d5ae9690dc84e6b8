/*
 * Shows the cards of a location as a horizontal row. `useContentCardCarousel` supplies the cards
 * and the loading state, and `CardCarousel` handles the spinner, the empty case and the scrolling.
 * What is added here is the look: a heading taken from the extras of the first card, and a tile
 * for each card with its title on the picture.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CardTouchable } from '@/components/cards/CardTouchable';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { Styles } from '@/design/styles';
import { AppText, H3, H4 } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import type { AppContentCardData } from '@/services/messaging/contentCards';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { CardCarousel } from './CardCarousel';
import { getContentCardDimensionForCommonCarousel } from './cardSizes';
import { handleBrazeContentCardWorkoutPressed } from './openContentCard';
import { useContentCardCarousel } from './useContentCardCarousel';

type HorizontalListCarouselCommonProps = {
  location?: string;
  navigation: Navigation;
  style?: StyleProp<ViewStyle>;
  scrollViewStyle?: StyleProp<ViewStyle>;
  featuredCardLimit?: number;
  lazyLoadPageSize?: number;
};

/** The cards of a place as small pictures with their titles. */
export function HorizontalListCarouselCommon({
  location,
  navigation,
  featuredCardLimit,
  lazyLoadPageSize,
  scrollViewStyle,
  style,
}: HorizontalListCarouselCommonProps) {
  // The hook takes the page size before the limit. Both are optional numbers, so the compiler
  // would not notice if they were swapped.
  const carousel = useContentCardCarousel(location, lazyLoadPageSize, featuredCardLimit);
  return (
    <CardCarousel
      carousel={carousel}
      style={style}
      scrollViewStyle={[styles.list, scrollViewStyle]}
      renderHeading={({ contentCard: { extras } }) => (
        <View style={styles.heading}>
          {extras.section_title && <H3 text={extras.section_title} />}
          {extras.section_subtitle && (
            <AppText text={extras.section_subtitle} color={GraysColour.OriginalGray} />
          )}
        </View>
      )}
      renderTile={(card) => (
        <CardTile card={card} onPress={handleBrazeContentCardWorkoutPressed(navigation, card)} />
      )}
    />
  );
}

/**
 * Computed once when the module loads, so it does not follow a later change of the window size. It
 * has to stand above `styles`, which reads its width at load time.
 */
const tile = getContentCardDimensionForCommonCarousel();

/**
 * Gets a ready-made handler, so it needs to know nothing of navigation.
 */
function CardTile({
  card: { contentCard },
  onPress,
}: {
  card: AppContentCardData;
  onPress: () => void;
}) {
  // Without a border colour the width is left out too; a width alone would draw a border in the
  // default colour.
  const { title, ui_border_colour: borderColor } = contentCard.extras;
  return (
    <CardTouchable activeOpacity={0.8} onPress={onPress} style={styles.tile}>
      <AdvancedBackgroundImage
        {...tile}
        url={contentCard.image}
        alternative={AlternativeImageType.WORKOUT}
        style={[styles.picture, borderColor !== undefined && { borderWidth: 2, borderColor }]}
      >
        <H4 text={title} style={styles.title} />
      </AdvancedBackgroundImage>
    </CardTouchable>
  );
}

/**
 * The tiles carry no margin, so the space between them comes from `gap`. The title takes 55% of
 * the tile's width, for example 110 on a tile of 200, and leaves the rest of the picture free.
 */
const styles = StyleSheet.create({
  list: { gap: 10, paddingHorizontal: 15, paddingBottom: SPACING.Xxxs },
  heading: { marginLeft: 15, marginBottom: SPACING.Xxs },
  tile: { ...Styles.shadowBlackDark, borderRadius: 5 },
  picture: { borderRadius: 5, overflow: 'hidden' },
  title: { position: 'absolute', top: 10, left: 10, width: 0.55 * tile.width },
});
