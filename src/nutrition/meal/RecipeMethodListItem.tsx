import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput, type TextInputProps } from '@/components/older/inputs';
import { MealText } from '@/constants/texts';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import type { MethodStep } from '../state/cyor/Cyor';

type RecipeMethodListItemProps = Omit<TextInputProps, 'style'> & {
  item: MethodStep;
  inputId: string;
  isInputFocused: boolean;
  editable: boolean;
  onTextChanged: (order: number, text: string) => void;
  onDelete: (order: number) => void;
  onInputFocus: (inputId: string) => void;
};

/** A step of a recipe's method, to read or to write. */
export const RecipeMethodListItem = memo(function RecipeMethodListItem({
  item: { order, text = '' },
  inputId,
  isInputFocused,
  editable,
  onTextChanged,
  onDelete,
  onInputFocus,
  ...props
}: RecipeMethodListItemProps) {
  return (
    <View style={[styles.step, isInputFocused ? styles.focused : styles.line]}>
      {isInputFocused ? (
        <AppText text={MealText.step(order)} weight={WEIGHT.SemiBold} style={styles.label} />
      ) : (
        <View style={styles.badge}>
          <AppText text={order + 1} weight={WEIGHT.Bold} fontSize={FONT_SIZE.Xs} />
        </View>
      )}
      {editable ? (
        <View style={styles.text}>
          <TextInput
            {...props}
            aria-label={MealText.step(order)}
            multiline
            useAutoGrowing
            placeholder={MealText.START_TYPING}
            value={text}
            onChangeText={(typed) => onTextChanged(order, typed)}
            onFocus={() => onInputFocus(inputId)}
            onKeyPress={({ nativeEvent }) => {
              if (nativeEvent.key === 'Backspace' && !text) onDelete(order);
            }}
          />
        </View>
      ) : (
        <AppText text={text} fontSize={FONT_SIZE.M} style={styles.text} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  step: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: SPACING.Xxs,
    paddingVertical: SPACING.Xs,
  },
  line: { borderBottomWidth: 1, borderBottomColor: GraysColour.LighterGray },
  focused: {
    paddingHorizontal: SPACING.Xxs,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: PrimaryColour.ActiveBlue,
  },
  label: { paddingTop: 2 },
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: GraysColour.LighterGray,
  },
  text: { flex: 1 },
});
