/*
 * Shows the cards of a location in a row whose tile is chosen card by card. The hook loads the
 * cards, `CardCarousel` handles loading, emptiness and scrolling, and this component supplies the
 * heading and the tiles. The heading reads the first card's extras and may carry a link to the
 * screen with the full list, which gets the location and the section title.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { RIVAZURU_CONTENT } from '@/constants/contentModel';
import type { CardShapes, CardSizes } from '@/constants/enums';
import { NavigationScreens } from '@/constants/routes';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { CardCarousel } from './CardCarousel';
import { CarouselPanelHeader } from './CarouselPanelHeader';
import { ContentCardMealTile } from './ContentCardMealTile';
import { ContentCardTile } from './ContentCardTile';
import { getDimensionForCardShapeAndSize } from './cardSizes';
import { cardTexts } from './cardTexts';
import { handleBrazeContentCardWorkoutPressed } from './openContentCard';
import { useContentCardCarousel } from './useContentCardCarousel';
import { ViewAllLink } from './ViewAllLink';

type LazyContentCardCarouselProps = {
  location?: string;
  navigation: Navigation;
  /**
   * `memo` compares this by identity, so a style object created anew in each render of the parent
   * makes the row render again.
   */
  style?: StyleProp<ViewStyle>;
  scrollViewStyle?: StyleProp<ViewStyle>;
  /** With more cards than these a link leads to all of them. */
  featuredCardLimit?: number;
  /**
   * Together with `cardShape` it determines the height and width that all tiles of the row share.
   */
  cardSize?: CardSizes;
  cardShape?: CardShapes;
  lazyLoadPageSize?: number;
};

/** The cards of a place with the pictures and names of what they point to. */
export const LazyContentCardCarousel = memo(function LazyContentCardCarousel({
  location,
  navigation,
  style,
  scrollViewStyle,
  featuredCardLimit,
  cardSize,
  cardShape,
  lazyLoadPageSize,
}: LazyContentCardCarouselProps) {
  const carousel = useContentCardCarousel(location, lazyLoadPageSize, featuredCardLimit);
  // With a limit of 5, five cards give no link and six do. Without a limit there is no link,
  // however many cards there are; a limit of 0 still counts as one.
  const hasMore =
    featuredCardLimit !== undefined && carousel.contentCardsForLocation.length > featuredCardLimit;
  const dimension = getDimensionForCardShapeAndSize(cardShape, cardSize);

  return (
    <CardCarousel
      carousel={carousel}
      style={style}
      scrollViewStyle={scrollViewStyle}
      renderHeading={({ contentCard: { extras } }) => (
        <CarouselPanelHeader
          panelTitle={extras.section_title}
          panelSubTitle={extras.section_subtitle}
          headerRight={
            hasMore && (
              <ViewAllLink
                onPress={() =>
                  navigation.navigate(NavigationScreens.CONTENT_CARD_WORKOUT_LIST, {
                    location,
                    section_title: extras.section_title,
                  })
                }
              />
            )
          }
        />
      )}
      renderTile={(card) => {
        // Checked for each card, so meals and other content can stand in the same row.
        const isMeal = card.contentCard.extras.type === RIVAZURU_CONTENT.MealPlan;
        const Tile = isMeal ? ContentCardMealTile : ContentCardTile;
        // The order of the props matters: `cardStyle` and `onPress` come after the spreads, so
        // nothing from `cardTexts` can replace them.
        return (
          <Tile
            {...dimension}
            {...cardTexts(card)}
            cardStyle={styles.picture}
            onPress={handleBrazeContentCardWorkoutPressed(navigation, card)}
          />
        );
      }}
    />
  );
});

/**
 * Rounded corners show on the picture only because it also clips what it holds.
 */
const styles = StyleSheet.create({ picture: { borderRadius: 10, overflow: 'hidden' } });
