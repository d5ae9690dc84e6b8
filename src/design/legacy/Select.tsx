/*
 * Shows a list with an optional search box and reports what the user picks, while the chosen value
 * stays with the caller. Typing sets the query, which narrows the items. Each visible row is drawn
 * by `renderRow` with its selected state and a callback, which goes through `toggle` to
 * `onChange`. A row shows its new state only after the caller has passed the new value back in.
 */
import { useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { pallette, Styles } from '@/design/styles';
import { Container, Flex, VerticalPadding } from './layout';
import { TextInput } from './TextInput';
import { Bold, Text } from './texts';

/**
 * `multiple` ties `value` and `onChange` together, so testing it tells TypeScript whether to
 * expect one item or an array.
 */
type Selection<Item> =
  | { multiple: true; value?: Item[]; onChange: (value: Item[]) => void }
  | { multiple?: false; value?: Item | null; onChange: (value: Item | null) => void };

export type SelectProps<Item> = Selection<Item> & {
  items: Item[];
  renderRow: (item: Item, isSelected: boolean, toggle: () => void) => React.ReactElement;
  /** Shows a search box. The query is in lower case. */
  filterItem?: (item: Item, query: string) => boolean;
  /**
   * Appears in the search box, so it has no effect without `filterItem`.
   */
  placeholder?: string;
  /**
   * If this returns null or undefined, the standard message appears instead.
   */
  renderNoResults?: () => React.ReactNode;
  /**
   * Without it a row's key is its place among the visible rows, so after a search the same key can
   * belong to another item.
   */
  keyExtractor?: (item: Item, index: number) => string;
  isSelected?: (
    item: Item,
    value: Item | Item[] | null | undefined,
    multiple: boolean | undefined,
  ) => boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * Picking the selected item again clears a single choice to null. With `multiple`, [a, b] becomes
 * [a] when b is toggled and [a, b, c] when c is. The caller's array is left untouched.
 */
function toggle<Item>(selection: Selection<Item>, item: Item, wasSelected: boolean) {
  if (!selection.multiple) {
    selection.onChange(wasSelected ? null : item);
    return;
  }
  const value = selection.value ?? [];
  const at = value.indexOf(item);
  selection.onChange(wasSelected ? value.filter((_, index) => index !== at) : [...value, item]);
}

/** A list to pick from. The caller draws its rows. */
export function Select<Item>(props: SelectProps<Item>) {
  const { items, filterItem, renderRow, keyExtractor, renderNoResults, placeholder, style } = props;
  const [query, setQuery] = useState('');

  // The caller's own test comes first. Without it objects are compared by identity, so an equal
  // copy doesn't count as selected.
  const isSelected = (item: Item) => {
    if (props.isSelected) return props.isSelected(item, props.value, props.multiple);
    return props.multiple ? (props.value ?? []).includes(item) : item === props.value;
  };
  // Text of nothing but spaces is trimmed to an empty query, which shows all items without calling
  // `filterItem`.
  const visible =
    filterItem && query !== '' ? items.filter((item) => filterItem(item, query)) : items;

  return (
    <Flex style={[Styles.body, style]}>
      {filterItem && (
        <VerticalPadding>
          <Container>
            <TextInput
              placeholder={placeholder}
              onChangeText={(text) => setQuery(text.trim().toLowerCase())}
              role="searchbox"
              style={styles.search}
            />
            <View style={styles.glass}>
              <SvgIcons type={ICON_TYPE.Search} fill={pallette.brandNavy} />
            </View>
          </Container>
        </VerticalPadding>
      )}
      {visible.length > 0 ? (
        <FlatList
          data={visible}
          keyExtractor={keyExtractor ?? ((_item, index) => String(index))}
          renderItem={({ item }) => {
            const selected = isSelected(item);
            return renderRow(item, selected, () => toggle(props, item, selected));
          }}
        />
      ) : (
        (renderNoResults?.() ?? (
          <Text style={Styles.textCenter}>
            No Results Found for:<Bold>{query}</Bold>
          </Text>
        ))
      )}
    </Flex>
  );
}

const styles = StyleSheet.create({
  search: { paddingLeft: 44 },
  glass: { position: 'absolute', left: 10, top: 10, pointerEvents: 'none' },
});
