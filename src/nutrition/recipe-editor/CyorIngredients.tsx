/*
 * Lists the entries of a recipe, each with its name, a short text about it and a menu button, and
 * ends with a button for adding another. An entry is either a whole meal or a line that wraps an
 * ingredient. A press on a menu goes up to the parent with the entry and its index; nothing in the
 * recipe is changed here.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { RecipeEditorText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, iconLabel, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { AddItemButton } from '../parts/AddItemButton';
import { isMeal } from '../rules/itemKinds';
import { getTextMetaForCyorIngredientItem } from '../rules/mealTexts';
import type { RecipeEntry } from '../state/cyor/Cyor';

type CyorIngredientsProps = {
  ingredients: readonly RecipeEntry[];
  /**
   * `place` is the index in `ingredients`. It tells two entries with the same id apart.
   */
  onIngredientAction: (entry: RecipeEntry, place: number) => void;
  onAddIngredient: () => void;
};

/**
 * The keys join id and index. With the ids a, b and c, taking a away turns 'b 1' into 'b 0', so
 * the rows below it mount anew.
 */
export const CyorIngredients = ({
  ingredients,
  onIngredientAction,
  onAddIngredient,
}: CyorIngredientsProps) => (
  <View>
    {ingredients.map((entry, place) => (
      <CyorIngredientItem
        // biome-ignore lint/suspicious/noArrayIndexKey: what stands there twice has the same id.
        key={`${itemOf(entry).id} ${place}`}
        entry={entry}
        place={place}
        onMoreIngredientAction={onIngredientAction}
      />
    ))}
    <AddItemButton
      text={RecipeEditorText.ADD_INGREDIENT}
      onPress={onAddIngredient}
      style={styles.add}
    />
  </View>
);

/**
 * A meal has its own id and name; any other entry has them in its `ingredient`.
 */
const itemOf = (entry: RecipeEntry) => (isMeal(entry) ? entry : entry.ingredient);

type CyorIngredientItemProps = {
  entry: RecipeEntry;
  place: number;
  onMoreIngredientAction: (entry: RecipeEntry, place: number) => void;
};

/**
 * A row is skipped while its entry, place and handler stay the same. A parent that passes a new
 * handler at each render undoes that for the whole list.
 */
const CyorIngredientItem = memo((props: CyorIngredientItemProps) => {
  const { entry, place, onMoreIngredientAction } = props;
  const { name } = itemOf(entry);
  return (
    <View style={styles.row}>
      <AppText text={name} fontSize={FONT_SIZE.M} style={styles.name} />
      <AppText
        text={getTextMetaForCyorIngredientItem(entry)}
        fontSize={FONT_SIZE.M}
        weight={WEIGHT.Bold}
      />
      <Touchable
        aria-label={`${iconLabel(ICON_TYPE.Submenu)}: ${name}`}
        hitSlop={SPACING.Xxs}
        onPress={() => onMoreIngredientAction(entry, place)}
      >
        <SvgIcons type={ICON_TYPE.Submenu} size={ICON_SIZE.S} />
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    paddingVertical: SPACING.Xxs,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
  name: { flex: 1 },
  add: { marginTop: SPACING.Xs },
});
