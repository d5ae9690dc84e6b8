/*
 * Draws one item of the member's list as a line that can be written in, ticked off or swiped away.
 * The row keeps no state of its own: typing, ticking and deleting each dispatch an action with the
 * week and the id, and the changed item comes back through the props. It is memoised, so it draws
 * again when its week, its item or the focus flag is another one.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SwipeableRow, SwipeableRowAction } from '@/components/small/SwipeableRow';
import { ButtonText, ShoppingListText } from '@/constants/texts';
import { BaseTextInput } from '@/design/BaseTextInput';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, FONT_SIZE } from '@/design/text';
import { GraysColour, PrimaryColour } from '@/design/theme';
import { useAppDispatch } from '@/store/hooks';
import {
  changeShoppingListItem,
  deleteShoppingListItem,
  toggleShoppingListItem,
  type UserShoppingListItem,
} from '../state/shoppingList';
import { lineStyles } from './lineStyles';
import { ShoppingListTickBox } from './ShoppingListTickBox';

type UserShoppingListRowProps = {
  /** The list that holds it. */
  week: string;
  item: UserShoppingListItem;
  /** Its field begins with the focus. */
  takesFocus: boolean;
};

/** She writes it, ticks it off, and draws it to the left to delete it. */
export const UserShoppingListRow = memo(function UserShoppingListRow({
  week,
  item: { id, completed, ...item },
  takesFocus,
}: UserShoppingListRowProps) {
  const dispatch = useAppDispatch();
  // An item may have no text yet. The empty string keeps the field controlled and the labels free
  // of "undefined".
  const text = item.text ?? '';
  // The address of the item in the store: the id is looked up within its week. All three actions
  // below take it.
  const place = { selectedWeek: week, id };

  // A completed item is plain struck-through text, so it has to be unticked before it can be
  // edited. The box does nothing while the text is empty, because `text &&` stops before the
  // dispatch. The delete label is trimmed for the same case, where it would end in a space.
  return (
    <SwipeableRow
      hasActions
      renderItem={() => (
        <View style={lineStyles.line}>
          {completed ? (
            <AppText
              text={text}
              fontSize={FONT_SIZE.M}
              strikeThrough
              color={GraysColour.OriginalGray}
              style={lineStyles.text}
            />
          ) : (
            <BaseTextInput
              autoFocus={takesFocus}
              placeholder={ShoppingListText.START_TYPING}
              placeholderTextColor={GraysColour.OriginalGray}
              maxLength={30}
              returnKeyType="done"
              value={text}
              onChangeText={(typed) => dispatch(changeShoppingListItem({ ...place, text: typed }))}
              style={[lineStyles.text, styles.field]}
            />
          )}
          <ShoppingListTickBox
            aria-label={text}
            isSelected={completed}
            toggle={() => text && dispatch(toggleShoppingListItem(place))}
          />
        </View>
      )}
      renderActionItems={() => (
        <SwipeableRowAction
          aria-label={`${ButtonText.DELETE} ${text}`.trim()}
          onPress={() => dispatch(deleteShoppingListItem(place))}
        >
          <SvgIcons type={ICON_TYPE.Delete} fill={PrimaryColour.White} />
        </SwipeableRowAction>
      )}
    />
  );
});

/**
 * The line centres its children, so `stretch` is what gives the field the full height of the line
 * to press on.
 */
const styles = StyleSheet.create({
  field: {
    alignSelf: 'stretch',
    padding: 0,
    fontFamily: 'RoreruzuvoZov-Regular',
    fontSize: 16,
    color: PrimaryColour.Midnight,
    // A browser would draw a box in the line.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
