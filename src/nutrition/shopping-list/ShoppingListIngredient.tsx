import { memo } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, LETTER_SPACING, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour } from '@/design/theme';
import { useProfileData } from '@/services/profile/useProfileData';
import { formatIngredientAmount } from '../rules/amountTexts';
import { lineStyles } from './lineStyles';
import { ShoppingListTickBox } from './ShoppingListTickBox';

type ShoppingListIngredientProps = {
  name: string;
  unit: string;
  value: number;
  isChecked: boolean;
  save: (name: string, isChecked: boolean) => void;
};

export const ShoppingListIngredient = memo(function ShoppingListIngredient({
  name,
  unit,
  value,
  isChecked,
  save,
}: ShoppingListIngredientProps) {
  const { default_metric_unit } = useProfileData();
  const colour = isChecked ? GraysColour.OriginalGray : PrimaryColour.Midnight;
  return (
    <Touchable
      role="checkbox"
      aria-checked={isChecked}
      onPress={() => save(name, !isChecked)}
      style={lineStyles.line}
    >
      <AppText
        text={name}
        fontSize={FONT_SIZE.M}
        strikeThrough={isChecked}
        color={colour}
        style={lineStyles.text}
      />
      <AppText
        text={formatIngredientAmount(unit, value, 1, false, default_metric_unit)}
        fontSize={FONT_SIZE.M}
        weight={WEIGHT.SemiBold}
        letterSpacing={LETTER_SPACING.Low}
        color={colour}
      />
      <View aria-hidden>
        <ShoppingListTickBox isSelected={isChecked} />
      </View>
    </Touchable>
  );
});
