/*
 * A form for the name, measure and nutrient values of an ingredient. useCreateYourIngredient holds
 * the ingredient and saves it: the fields show its values and send changes back, so the screen has
 * no state. The measure is not typed in these fields but chosen through pickers that the hook
 * opens. Saving hands the hook a function that leaves the screen, so the hook decides when that
 * happens.
 */
import { StyleSheet, View } from 'react-native';
import { Input } from '@/components/inputs/Input';
import { FootButton } from '@/components/small/FootButton';
import { regex } from '@/constants/regex';
import { ButtonText, RecipeEditorText } from '@/constants/texts';
import { BaseTextInput } from '@/design/BaseTextInput';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { feUnitTypeFormat } from '@/helpers/units';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { CustomUnitModal } from './CustomUnitModal';
import { useCreateYourIngredient } from './useCreateYourIngredient';

/**
 * `edit` changes just the title here; with no params the screen has the title for a new
 * ingredient. The values come from the hook in both cases, not from the route.
 */
export type CreateEditIngredientParams = { edit?: boolean } | undefined;

/**
 * The rows of the form, from top to bottom. `prop` names the ingredient's field and is also the
 * React key, so it must be unique. A row without `unit` shows "g", which leaves calories as the
 * one exception. `isPart` is looked for by its presence, so even `isPart: false` would indent a
 * row. `as const` keeps the names literal, so the type checker can match them with the
 * ingredient's fields.
 */
const VALUES = [
  { prop: 'calories', description: 'Calories', unit: 'kcal' },
  { prop: 'fat', description: 'Fat (g)' },
  { prop: 'ofWhichSaturatedFat', description: 'Saturated Fat (g)', isPart: true },
  { prop: 'carbs', description: 'Carbohydrates' },
  { prop: 'ofWhichSugars', description: 'Of Which Sugars', isPart: true },
  { prop: 'protein', description: 'Protein' },
] as const;

/** Where a member describes an ingredient that nobody else has. */
export function CreateEditIngredientScreen({
  navigation,
  route,
}: ScreenProps<'CreateEditIngredient'>) {
  // Spread whole into CustomUnitModal, so what the hook returns also has to fit that modal's
  // props: a name changed in one must change in the other.
  const form = useCreateYourIngredient();
  const { ingredient, onIngredientPropChanged: change } = form;

  // While saving, a spinner takes the button's place, so a second press cannot save twice. For the
  // number rows, the test sees a 0 before what she typed: ".5" is tested as "0.5" and a cleared
  // field as "0". What passes is kept as she typed it, without that 0. What fails is dropped, and
  // the field goes back to the text it had, because its value comes from the ingredient.
  return (
    <Screen
      navigation={navigation}
      title={
        route.params?.edit
          ? RecipeEditorText.EDIT_INGREDIENT
          : RecipeEditorText.CREATE_INGREDIENT_TITLE
      }
      scroll
      foot={
        form.isSaving ? (
          <LoadingSpinner />
        ) : (
          <FootButton
            label={ButtonText.SAVE_INGREDIENT}
            onPress={() => form.onSaveIngredient(() => navigation.pop())}
          />
        )
      }
      over={<CustomUnitModal {...form} />}
      style={styles.form}
    >
      <Input
        placeholder={RecipeEditorText.INGREDIENT_NAME}
        maxLength={200}
        returnKeyType="done"
        value={ingredient.name}
        onChangeText={(name) => change('name', name)}
      />
      <View style={styles.pickers}>
        <CreateIngredientPickerInput
          label={RecipeEditorText.MEASUREMENT_UNIT}
          value={feUnitTypeFormat(ingredient.measureUnit)}
          onPress={form.showMeasurementUnitPicker}
        />
        <CreateIngredientPickerInput
          label={RecipeEditorText.MEASUREMENT_VALUE}
          value={ingredient.measureValue > 0 ? String(ingredient.measureValue) : ''}
          onPress={form.showMeasurementValuePicker}
        />
      </View>
      <View>
        {VALUES.map(({ prop, description, ...row }) => (
          <CreateIngredientInputItem
            key={prop}
            description={description}
            value={ingredient[prop]}
            isPart={'isPart' in row}
            unit={'unit' in row ? row.unit : 'g'}
            onChange={(typed) => {
              // What is no number would be saved as 0; ".5" is one. Rewriting it would move her cursor to the end.
              if (regex.validWeightInput.test(`0${typed}`)) change(prop, typed);
            }}
          />
        ))}
      </View>
    </Screen>
  );
}

type PickerInputProps = { label: string; value: string; onPress: () => void };

/**
 * Looks like a field but opens a picker. An empty `value` means that nothing is chosen: a measure
 * of 0 arrives as '' and shows the "required" text in grey, while 100 arrives as "100" and shows
 * dark and semi-bold. The spoken label follows the same rule.
 */
const CreateIngredientPickerInput = ({ label, value, onPress }: PickerInputProps) => (
  <Touchable
    aria-label={`${label}: ${value || RecipeEditorText.REQUIRED}`}
    onPress={onPress}
    style={styles.picker}
  >
    <AppText text={label} fontSize={FONT_SIZE.Xs} color={GraysColour.OriginalGray} />
    <AppText
      text={value || RecipeEditorText.REQUIRED}
      fontSize={FONT_SIZE.M}
      weight={value ? WEIGHT.SemiBold : undefined}
      color={value ? PrimaryColour.Midnight : GraysColour.OriginalGray}
    />
  </Touchable>
);

type InputItemProps = {
  /**
   * Also the spoken name of the input, which the text beside it would not give it.
   */
  description: string;
  value?: string;
  /** Of the value above it. */
  isPart: boolean;
  unit: string;
  /**
   * Gets the raw text. The row checks nothing; the caller decides whether to keep it.
   */
  onChange: (typed: string) => void;
};

/**
 * The default for `value` keeps the input controlled when the ingredient has no such value yet;
 * with undefined it would keep whatever was typed. The unit turns from grey to dark once there is
 * text, and "0" counts as text, so a true zero looks filled in.
 */
const CreateIngredientInputItem = ({
  description,
  value = '',
  isPart,
  unit,
  onChange,
}: InputItemProps) => (
  <View style={[styles.row, isPart && styles.part]}>
    <AppText text={description} weight={isPart ? undefined : WEIGHT.SemiBold} style={styles.name} />
    <BaseTextInput
      aria-label={description}
      inputMode="decimal"
      placeholder={RecipeEditorText.REQUIRED}
      placeholderTextColor={GraysColour.OriginalGray}
      value={value}
      onChangeText={onChange}
      style={styles.value}
    />
    <AppText text={unit} color={value ? PrimaryColour.Midnight : GraysColour.OriginalGray} />
  </View>
);

/**
 * The input takes the full 52 of the row's height, so a tap above or below the digits still lands
 * in it.
 */
const styles = StyleSheet.create({
  form: { padding: SPACING.S, gap: SPACING.S },
  pickers: { flexDirection: 'row', gap: SPACING.Xxs },
  picker: {
    flex: 1,
    gap: SPACING.Xxxxs,
    padding: SPACING.Xxs,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: GraysColour.LighterGray,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxxxs,
    height: 52,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
  part: { paddingLeft: SPACING.S },
  name: { flex: 1 },
  value: {
    width: 110,
    height: '100%',
    textAlign: 'right',
    fontFamily: 'RoreruzuvoZov-Regular',
    fontSize: 16,
    color: PrimaryColour.Midnight,
  },
});
