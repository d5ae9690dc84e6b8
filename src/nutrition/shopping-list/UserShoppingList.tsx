/*
 * Lists the items that the member wrote herself for one week, and ends with a button that adds
 * another. The rows are read from the store under the key of the week, and a press on the button
 * only dispatches, so the new row appears once the store holds its item.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ShoppingListText } from '@/constants/texts';
import { H4 } from '@/design/text';
import { SPACING } from '@/design/theme';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AddItemButton } from '../parts/AddItemButton';
import { addShoppingListItem } from '../state/shoppingList';
import { UserShoppingListRow } from './UserShoppingListRow';

type UserShoppingListProps = {
  /** As the shopping list was opened with it. */
  selectedWeek?: string;
  style?: StyleProp<ViewStyle>;
};

/** What the member wants from the shop besides the ingredients. */
export function UserShoppingList({ selectedWeek, style }: UserShoppingListProps) {
  // Phones keep what belongs to no week under this word.
  const week = selectedWeek ?? 'undefined';
  const dispatch = useAppDispatch();
  // A week without items of hers may have no list, hence the optional call below.
  const items = useAppSelector(({ offlineData }) => offlineData.userShoppingList[week]);
  // `autoFocus` counts only when a field mounts. Rows that are there from the start mount with
  // false and leave the keyboard closed.
  const [focusNewItems, setFocusNewItems] = useState(false);

  const add = () => {
    // Set in the same press as the dispatch, so the row of the new item mounts with the focus.
    setFocusNewItems(true);
    dispatch(addShoppingListItem(week));
  };

  return (
    <View style={[styles.list, style]}>
      <H4 text={ShoppingListText.OWN_ITEMS} />
      {items?.map((item) => (
        <UserShoppingListRow key={item.id} week={week} item={item} takesFocus={focusNewItems} />
      ))}
      <AddItemButton onPress={add} style={styles.add} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: SPACING.S, paddingVertical: SPACING.M },
  add: { marginTop: SPACING.Xs },
});
