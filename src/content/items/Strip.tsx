import type { ReactElement } from 'react';
import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SPACING } from '@/design/theme';

type StripProps<Item> = {
  items: readonly Item[];
  /** What it draws brings its own margin: an item may turn out to be nothing. */
  renderItem: (item: Item, index: number) => ReactElement | null;
  /** Of the content. */
  style?: StyleProp<ViewStyle>;
};

/** A row that scrolls sideways, from one edge of the screen to the other. */
export const Strip = <Item,>({ items, renderItem, style }: StripProps<Item>) => (
  <FlatList
    horizontal
    showsHorizontalScrollIndicator={false}
    data={items}
    keyExtractor={(_, index) => String(index)}
    renderItem={({ item, index }) => renderItem(item, index)}
    initialNumToRender={4}
    contentContainerStyle={[styles.content, style]}
  />
);

const styles = StyleSheet.create({
  // The last item has a margin of its own, and below is room for shadows.
  content: {
    paddingLeft: SPACING.S,
    paddingRight: SPACING.Xxxxs,
    paddingBottom: SPACING.Xxxs,
  },
});
