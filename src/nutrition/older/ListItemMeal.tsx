import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { RoundIconButton } from '@/components/rows/RoundIconButton';
import { AddButton } from '@/components/small/AddButton';
import { CompletionCorner } from '@/components/small/CompletionCorner';
import { FavouriteButton } from '@/components/small/FavouriteButton';
import { NewLabel } from '@/components/small/NewLabel';
import { CardText } from '@/constants/texts/cardText';
import { ICON_SIZE, ICON_TYPE, iconLabel, SvgIcons } from '@/design/icons';
import { Styles, styleVariables } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, LETTER_SPACING, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { GreenTickIcon } from '../parts/GreenTickIcon';
import { type MealRowState, mealActions } from './mealActions';

type MealItem = {
  meal?: { thumbnail?: string | null; is_new?: boolean } | null;
  /** The member who made the meal. The app's own have none. */
  created_by?: unknown;
};

type ListItemMealProps<Item extends MealItem> = MealRowState & {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  mealItem?: Item;
  /** Shows the picture of the meal in place of an empty box. */
  meal?: boolean;
  mealType?: string;
  itemTitle?: string;
  isFavourite?: boolean;
  /** Marks the app's own meals as checked. */
  displayVerified?: boolean;

  // Each is told the meal, so that all rows of a list can share it.
  onPress?: (state: undefined, mealItem?: Item) => void;
  onLongPress?: (mealItem?: Item) => void;
  onPressOut?: (mealItem?: Item) => void;
  onAdd?: (mealItem?: Item) => void;
  onSwap?: (mealItem?: Item) => void;
  onTrash?: (mealItem?: Item) => void;
  addFavouriteMeal?: (mealItem?: Item) => void;
  removeFavouriteMeal?: (mealItem?: Item) => void;
};

/** A meal of the plan or of a search. */
export const ListItemMeal = memo(function ListItemMeal<Item extends MealItem>({
  testID,
  style,
  mealItem,
  meal,
  mealType,
  itemTitle,
  isFavourite,
  displayVerified,
  onPress,
  onLongPress,
  onPressOut,
  onAdd,
  onSwap,
  onTrash,
  addFavouriteMeal,
  removeFavouriteMeal,
  ...state
}: ListItemMealProps<Item>) {
  const actions = mealActions(state);
  const setFavourite = (isWanted: boolean) =>
    isWanted ? addFavouriteMeal?.(mealItem) : removeFavouriteMeal?.(mealItem);

  return (
    <View testID={testID} style={[styles.row, style]}>
      <Touchable
        delayLongPress={500}
        onPress={() => onPress?.(undefined, mealItem)}
        onLongPress={() => onLongPress?.(mealItem)}
        onPressOut={() => onPressOut?.(mealItem)}
        style={styles.meal}
      >
        {meal ? (
          <AdvancedBackgroundImage
            url={mealItem?.meal?.thumbnail}
            alternative={AlternativeImageType.MEAL}
            width={90}
            height={90}
            style={Styles.listItemImageLarge}
          >
            {state.isEaten && <CompletionCorner side={50} />}
          </AdvancedBackgroundImage>
        ) : (
          <View style={[Styles.listItemImageLarge, styles.empty]}>
            <RoundIconButton />
          </View>
        )}
        <View style={styles.texts}>
          <AppText
            text={mealType}
            uppercase
            color={GraysColour.OriginalGray}
            fontSize={FONT_SIZE.Xxs}
            letterSpacing={LETTER_SPACING.Low}
            weight={WEIGHT.SemiBold}
          />
          <AppText weight={WEIGHT.SemiBold}>
            {itemTitle || CardText.ADD_MEAL}{' '}
            {displayVerified && !mealItem?.created_by && <GreenTickIcon />}
          </AppText>
          {mealItem?.meal?.is_new && <NewLabel />}
        </View>
      </Touchable>

      {actions.swapAndDelete && (
        <View style={styles.column}>
          <SmallIcon type={ICON_TYPE.Switch} onPress={() => onSwap?.(mealItem)} />
          <SmallIcon type={ICON_TYPE.Delete} onPress={() => onTrash?.(mealItem)} />
        </View>
      )}
      {actions.favourite && (
        <FavouriteButton
          isFavourite={isFavourite}
          color={PrimaryColour.FireOrange}
          onToggle={setFavourite}
        />
      )}
      {actions.add && <AddButton onPress={() => onAdd?.(mealItem)} />}
    </View>
  );
}) as <Item extends MealItem>(props: ListItemMealProps<Item>) => ReactNode;

const SmallIcon = ({ type, onPress }: { type: ICON_TYPE; onPress: () => void }) => (
  <Touchable aria-label={iconLabel(type)} hitSlop={10} onPress={onPress}>
    <SvgIcons type={type} size={ICON_SIZE.S} fill={PrimaryColour.ActiveBlue} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    padding: styleVariables.paddingBase,
  },
  meal: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxs },
  texts: { flex: 1, gap: SPACING.Xxxxs },
  empty: {
    borderWidth: 1,
    borderColor: GraysColour.LighterGray,
    alignItems: 'center',
    justifyContent: 'center',
  },
  column: { gap: SPACING.M },
});
