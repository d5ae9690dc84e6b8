import type { ReactElement, ReactNode } from 'react';
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native';
import { DeviceWidth } from '@/constants/appConstants';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import type { AppContentCardData } from '@/services/messaging/contentCards';
import type { useContentCardCarousel } from './useContentCardCarousel';
import { useFlings } from './useFlings';

type CardCarouselProps = {
  carousel: ReturnType<typeof useContentCardCarousel>;
  /** Stands over the list; it gets the first card. */
  renderHeading: (first: AppContentCardData) => ReactNode;
  renderTile: (card: AppContentCardData) => ReactElement;
  style?: StyleProp<ViewStyle>;
  /** Of the list's content. */
  scrollViewStyle?: StyleProp<ViewStyle>;
};

/** The cards of a place in a row, which brings more of them as she scrolls to its end. */
export function CardCarousel({
  carousel,
  renderHeading,
  renderTile,
  style,
  scrollViewStyle,
}: CardCarouselProps) {
  const { onMomentumScrollBegin, onEndReached } = carousel;
  const flings = useFlings(onMomentumScrollBegin);
  const shown = carousel.featuredAppContentCardData;

  if (carousel.initialFetchInProgress) return <LoadingSpinner />;
  const [first] = shown;
  if (!first) return null;
  return (
    <View style={style}>
      {renderHeading(first)}
      <FlatList
        {...flings}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        data={shown}
        keyExtractor={({ contentCard }) => contentCard.id}
        renderItem={({ item }) => renderTile(item)}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.1}
        // A row that does not fill the screen cannot be scrolled to its end.
        onContentSizeChange={(length) => {
          if (length > DeviceWidth) return;
          onMomentumScrollBegin();
          onEndReached();
        }}
        onViewableItemsChanged={carousel.onViewableItemsChanged}
        viewabilityConfig={carousel.viewabilityConfig}
        ListFooterComponent={carousel.fetchingMoreData ? <LoadingSpinner /> : null}
        contentContainerStyle={scrollViewStyle}
      />
    </View>
  );
}
