/*
 * Lists the content cards of one location and loads more as the list is scrolled. The carousel
 * hook holds the cards, the loading flags and the callbacks; this screen connects those to a
 * vertical list and turns each card into a row. A spinner fills the screen during the first fetch,
 * and a smaller wait shows as a footer.
 */
import { FlatList, StyleSheet } from 'react-native';
import { ImageListItem } from '@/components/rows/ImageListItem';
import { DeviceHeight } from '@/constants/appConstants';
import { cardTexts } from '@/content/cards/cardTexts';
import { handleBrazeContentCardWorkoutPressed } from '@/content/cards/openContentCard';
import { useContentCardCarousel } from '@/content/cards/useContentCardCarousel';
import { useFlings } from '@/content/cards/useFlings';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { GraysColour, SPACING } from '@/design/theme';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';

export type ContentCardWorkoutListParams = {
  /** The place whose cards are shown. */
  location?: string;
  /** Of the section that has led here; `title` takes its place. */
  section_title?: string;
  /**
   * Wins over `section_title` unless it is null or undefined; an empty string would still be used.
   */
  title?: string;
};

/**
 * Passed to the carousel hook together with the location.
 */
const PAGE = 10;

/** All cards of a place of which a section shows the first ones. */
export function ContentCardWorkoutList({
  navigation,
  route: { params },
}: ScreenProps<'ContentCardWorkoutList'>) {
  const carousel = useContentCardCarousel(params.location, PAGE);
  const { onMomentumScrollBegin, onEndReached } = carousel;
  // The scroll callback goes through this hook and reaches the list in the spread props, while the
  // size handler below calls the same callback directly.
  const flings = useFlings(onMomentumScrollBegin);
  return (
    <Screen navigation={navigation} title={params.title ?? params.section_title}>
      {carousel.initialFetchInProgress ? (
        <LoadingSpinner />
      ) : (
        <FlatList
          {...flings}
          data={carousel.featuredAppContentCardData}
          keyExtractor={({ contentCard }) => contentCard.id}
          renderItem={({ item }) => {
            const { cardTitle = '', subTitle, uri } = cardTexts(item);
            // May be missing, and its shape differs between cards: `in` would throw on undefined,
            // so the record is checked first and the field second.
            const record = item.extraData;
            return (
              <ImageListItem
                title={cardTitle}
                subTitle={subTitle}
                uri={uri}
                isNew={!!record && 'is_new' in record && !!record.is_new}
                onPress={handleBrazeContentCardWorkoutPressed(navigation, item)}
                style={styles.row}
              />
            );
          }}
          onEndReached={onEndReached}
          onEndReachedThreshold={0.1}
          // What does not fill the screen cannot be scrolled to its end.
          onContentSizeChange={(_width, length) => {
            // Content taller than the screen can be scrolled, so the ordinary end handler takes
            // over. At 400 on a screen of 800 the two calls below are made instead. When added
            // rows change the height this runs again, so loading can go on until the screen is
            // full, and it rests once the height stays the same.
            if (length > DeviceHeight) return;
            // Comes before the end is reported, in the order that a real scroll would give.
            onMomentumScrollBegin();
            onEndReached();
          }}
          onViewableItemsChanged={carousel.onViewableItemsChanged}
          viewabilityConfig={carousel.viewabilityConfig}
          ListFooterComponent={carousel.fetchingMoreData ? <LoadingSpinner /> : null}
          contentContainerStyle={styles.list}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 10, paddingBottom: SPACING.Xl },
  row: { borderBottomWidth: 1, borderBottomColor: GraysColour.LighterGray },
});
