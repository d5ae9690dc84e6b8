/*
 * A box that looks like an input but opens a wheel. The choice lives with the caller: it comes in
 * as a list, its first entry is shown and handed to pickOne as the current one, and a pick goes
 * back through onChange as a new list.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { inputStyles } from '@/components/inputs';
import type { POPUP_THEME_ID } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { pickOne } from '../pickOne';

type DropDownBoxProps<Value extends string | number> = {
  /**
   * Stands in the box until she has chosen, and begins the spoken label afterwards.
   */
  placeholder: string;
  /** Of the wheel. */
  title: string;
  popupName: POPUP_THEME_ID;
  options: readonly Value[];
  /** A list with one entry, once she has chosen. */
  value?: Value[];
  /**
   * Set right behind the value without a space: 5 and 'ft' give '5ft'.
   */
  unit?: string;
  onChange: (value: Value[]) => void;
  style?: StyleProp<ViewStyle>;
};

/** Shows a choice, and opens the wheel to change it. */
export function DropDownBox<Value extends string | number>({
  placeholder,
  title,
  popupName,
  options,
  value = [],
  unit = '',
  onChange,
  style,
}: DropDownBoxProps<Value>) {
  // Undefined for a missing list and for an empty one.
  const [chosen] = value;
  // Compared with undefined because 0 is a real choice: zero inches must show as '0in', not as the
  // placeholder.
  const text = chosen === undefined ? placeholder : `${chosen}${unit}`;

  const open = () =>
    pickOne({
      title,
      options,
      current: chosen,
      popupName,
      // Wrapped in a list, the shape in which the form and its stored record keep a choice.
      onPick: (option) => onChange([option]),
    });

  // The spoken label names the field as well as the choice, as in 'Goal Maintain Weight', since
  // the box itself no longer shows the placeholder by then.
  return (
    <Touchable
      aria-label={chosen === undefined ? placeholder : `${placeholder} ${text}`}
      onPress={open}
      style={[inputStyles.inputContainer, styles.box, style]}
    >
      <AppText
        text={text}
        numberOfLines={1}
        style={[inputStyles.input, styles.text, chosen === undefined && styles.placeholder]}
      />
      <SvgIcons type={ICON_TYPE.ArrowDown} size={ICON_SIZE.Xs} fill={GraysColour.OriginalGray} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { flexWrap: 'nowrap', gap: SPACING.Xxxxs, padding: SPACING.Xs, paddingRight: SPACING.Xxxs },
  text: { flex: 1 },
  placeholder: { color: GraysColour.OriginalGray },
});
