/*
 * Lists the featured cards of a location as boxed rows under a heading taken from the first card.
 * `TopPicks` loads the cards and handles the spinner and the empty case, `TopPickList` maps them
 * to rows, and `TopPickedItem` turns a card into what `BoxListItem` draws. A press travels back up
 * with its card, and `TopPicks` opens it.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText, FONT_SIZE, H3, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import {
  type AppContentCardData,
  getDataToDisplayTopPickListItem,
  logContentCardImpression,
} from '@/services/messaging/contentCards';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { BoxedRows } from '../items/BoxedRows';
import { BoxListItem } from '../items/views/BoxListItem';
import { handleBrazeContentCardWorkoutPressed } from './openContentCard';
import { useContentCardCarousel } from './useContentCardCarousel';

type TopPicksProps = { location?: string; navigation: Navigation; style?: StyleProp<ViewStyle> };

/** The first cards of a place, one below the other. */
export const TopPicks = memo(function TopPicks({ location, navigation, style }: TopPicksProps) {
  const carousel = useContentCardCarousel(location);
  const { contentCardsForLocation, featuredAppContentCardData: shown } = carousel;

  // Comes before the check for an empty list, so that a first load shows the spinner and not an
  // empty place.
  if (carousel.initialFetchInProgress) return <LoadingSpinner />;
  const [first] = shown;
  if (!first) return null;
  const { section_title, section_subtitle } = first.contentCard.extras;
  // Impressions are logged on layout, so none are sent while the spinner or nothing is shown.
  // `handleBrazeContentCardWorkoutPressed` returns a handler, hence the second pair of brackets in
  // `onItemPress`.
  return (
    <View style={style} onLayout={() => contentCardsForLocation.forEach(logContentCardImpression)}>
      <AppText
        text={section_subtitle}
        fontSize={FONT_SIZE.S}
        weight={WEIGHT.SemiBold}
        color={GraysColour.OriginalGray}
      />
      <H3 text={section_title} style={styles.title} />
      <BoxedRows>
        <TopPickList
          topPickListData={shown}
          onItemPress={(item) => handleBrazeContentCardWorkoutPressed(navigation, item)()}
        />
      </BoxedRows>
    </View>
  );
});

type TopPickListProps = {
  topPickListData: readonly AppContentCardData[];
  onItemPress: (item: AppContentCardData) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Works from its props alone, without the hook, so it can show cards from any source. The ids
 * serve as keys and have to be unique within the list.
 */
export const TopPickList = ({ topPickListData, onItemPress, style }: TopPickListProps) => (
  <View style={style}>
    {topPickListData.map((item) => (
      <TopPickedItem key={item.contentCard.id} item={item} onPress={onItemPress} />
    ))}
  </View>
);

type TopPickedItemProps = {
  item: AppContentCardData;
  /**
   * Gets the card back, so one function can serve all rows.
   */
  onPress: (item: AppContentCardData) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export const TopPickedItem = memo(function TopPickedItem({
  item,
  onPress,
  ...row
}: TopPickedItemProps) {
  // Renames the fields on the way: `image` becomes `imageUrl` and `subTitle` becomes `subtitle`.
  // `style` and `testID` pass through in `row`.
  const { image, title, subTitle } = getDataToDisplayTopPickListItem(item);
  return (
    <BoxListItem
      {...row}
      item={{ imageUrl: image, title, subtitle: subTitle, onPress: () => onPress(item) }}
    />
  );
});

const styles = StyleSheet.create({ title: { marginBottom: SPACING.Xxs } });
