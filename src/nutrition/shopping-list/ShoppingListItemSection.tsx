import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { H4 } from '@/design/text';
import { SPACING } from '@/design/theme';
import type { ShoppingListGroup } from '@/helpers/nutritionRecords';
import { ShoppingListIngredient } from './ShoppingListIngredient';

type ShoppingListItemSectionProps = {
  item: ShoppingListGroup;
  /** By the names of ingredients. One that stands in two groups is ticked in both. */
  checkedItems?: Record<string, boolean>;
  save: (name: string, isChecked: boolean) => void;
};

/** What lies on one shelf of the shop. */
export const ShoppingListItemSection = memo(function ShoppingListItemSection({
  item: { name: title, items },
  checkedItems,
  save,
}: ShoppingListItemSectionProps) {
  return (
    <View style={styles.group}>
      <H4 text={title} />
      {items.map(({ name, unit, value }) => (
        <ShoppingListIngredient
          key={`${name} ${unit}`}
          name={name}
          unit={unit}
          value={value}
          isChecked={checkedItems?.[name] ?? false}
          save={save}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  group: { paddingHorizontal: SPACING.S, paddingTop: SPACING.M },
});
