import { type ReactElement, type ReactNode, useRef } from 'react';
import { FlatList, Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { DeviceWidth } from '@/constants/appConstants';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { useScrollRest } from '@/design/tabs/useScrollRest';
import type { AppContentCardData } from '@/services/messaging/contentCards';
import type { useContentCardCarousel } from './useContentCardCarousel';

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

/** List props that tell when she flings the list. Browsers do not: there the first scroll after a rest counts. */
function useFlings(onFling: () => void) {
  const isMoving = useRef(false);
  const onScroll = useScrollRest(() => {
    isMoving.current = false;
  });
  if (Platform.OS !== 'web') return { onMomentumScrollBegin: onFling };
  return {
    onScroll: (event: Parameters<typeof onScroll>[0]) => {
      if (!isMoving.current) onFling();
      isMoving.current = true;
      onScroll(event);
    },
  };
}
