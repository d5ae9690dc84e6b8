/*
 * Maps each appearance that editors can choose to a pair: the view that draws one item and the
 * layout that arranges the finished elements. ContentItemsSection looks the pair up, makes an
 * element of each item with View and hands them all to Layout; ItemLazyLoad takes only View from
 * it. Layouts therefore know nothing of the items' data. The table is partial, so a lookup can
 * find nothing and callers have to cope with that.
 */
import type { ComponentType, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeviceWidth } from '@/constants/appConstants';
import { CONTENT_ITEMS_SECTION_APPEARANCE as Appearance } from '@/constants/contentModel';
import { Styles } from '@/design/styles';
import { SPACING } from '@/design/theme';
import { chunk } from '@/helpers/lists';
import { BoxedRows } from './BoxedRows';
import { Strip } from './Strip';
import { BoxListItem } from './views/BoxListItem';
import { FeaturedCarouselItem } from './views/FeaturedCarouselItem';
import { ItemGridCard } from './views/ItemGridCard';
import type { ItemViewProps } from './views/ItemViewProps';
import { RegularCarouselItem } from './views/RegularCarouselItem';
import { RegularListItem } from './views/RegularListItem';
import { ScrollGridItem } from './views/ScrollGridItem';
import { SimpleCardItem } from './views/SimpleCardItem';

/** The items as they are drawn. They have no ids of their own, and stay in their places. */
type LayoutProps = { items: readonly ReactElement[] };

/**
 * The elements are ready, so the strip only returns them; the space between them is the margin
 * that each view brings.
 */
const Row = ({ items }: LayoutProps) => <Strip items={items} renderItem={(item) => item} />;

/**
 * Two to a row. Five items make three rows, the last with nothing on its right; the empty flexible
 * view still takes up half, so that the fifth item does not stretch over the whole width.
 */
const Grid = ({ items }: LayoutProps) => (
  <View style={styles.grid}>
    {chunk(items, 2).map(([left, right], row) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: see above
      <View key={row} style={styles.pair}>
        <View style={Styles.flex}>{left}</View>
        <View style={Styles.flex}>{right}</View>
      </View>
    ))}
  </View>
);

/**
 * Fills downwards first: items 1 and 2 form the first column, 3 and 4 the second. An odd last item
 * stands alone at the top of its column. The column has the margin that the strip expects.
 */
const Columns = ({ items }: LayoutProps) => (
  <Strip
    items={chunk(items, 2)}
    renderItem={([top, bottom]) => (
      <View style={styles.column}>
        {top}
        {bottom}
      </View>
    )}
  />
);

const List = ({ items }: LayoutProps) => (
  <View style={styles.list}>
    {items.map((item, row) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: see above
      <View key={row}>{item}</View>
    ))}
  </View>
);

/**
 * Here the items are direct children and are told apart by the keys that they were created with;
 * the other layouts set keys by position.
 */
const Box = ({ items }: LayoutProps) => <BoxedRows style={styles.box}>{items}</BoxedRows>;

/** How editors can let items look: one of them, and all together. */
export const APPEARANCES: Partial<
  Record<string, { View: ComponentType<ItemViewProps>; Layout: ComponentType<LayoutProps> }>
> = {
  [Appearance.FeaturedCarousel]: { View: FeaturedCarouselItem, Layout: Row },
  [Appearance.RegularCarousel]: { View: RegularCarouselItem, Layout: Row },
  [Appearance.SimpleCards]: { View: SimpleCardItem, Layout: Row },
  [Appearance.ItemGrid]: { View: ItemGridCard, Layout: Grid },
  [Appearance.ScrollableItemGrid]: { View: ScrollGridItem, Layout: Columns },
  [Appearance.RegularList]: { View: RegularListItem, Layout: List },
  [Appearance.BoxedList]: { View: BoxListItem, Layout: Box },
};

/**
 * On a screen 390 wide a column is 342 wide.
 */
const styles = StyleSheet.create({
  grid: { gap: SPACING.Xxs, marginHorizontal: SPACING.S },
  pair: { flexDirection: 'row', gap: SPACING.Xxs },
  column: { width: DeviceWidth - 48, gap: SPACING.Xxs, marginRight: SPACING.Xs },
  list: { gap: SPACING.Xs, marginHorizontal: SPACING.S },
  box: { marginHorizontal: SPACING.S },
});
