/*
 * Shows a picker as a row of wheels and hands the chosen values to the callback of the button
 * pressed. The state holds only a place for each column, and the values are looked up when the
 * sheet closes. Every wheel changes its own place through the shared setter. Confirming,
 * cancelling and a press beside the sheet all go through `closeWith`.
 */
import { type Dispatch, type SetStateAction, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppModal } from '@/components/popups/AppModal';
import { AppText, H4, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { Wheel } from '@/design/Wheel';
import { trimToLimitContent } from '@/helpers/texts';
import { hidePickerIfVisible, type PickerOptions, type PickerValue } from './activePicker';

type PickerSheetProps = { options: PickerOptions; isVisible: boolean };

/** A wheel for each column, between a button that cancels and one that confirms. */
export function PickerSheet({ options, isVisible }: PickerSheetProps) {
  const { pickerTitleText = '', pickerTextEllipsisLen, selectedValue = [] } = options;
  const columns = columnsOf(options.pickerData);
  // Worked out on the first render only. `PickerHost` gives each picker its own key, so the next
  // one starts from its own `selectedValue`.
  const [places, setPlaces] = useState(() =>
    columns.map((column, index) => placeOf(selectedValue[index], column)),
  );

  // Hides the picker before the callback runs, so a callback can open another picker without
  // having it closed again. With the columns [1, 2] and ['am', 'pm'] and the places [1, 0] it gets
  // [2, 'am']. An empty column gives an empty text.
  const closeWith = (callback?: (values: PickerValue[]) => void) => () => {
    hidePickerIfVisible();
    callback?.(columns.map((column, index) => column[places[index] ?? 0] ?? ''));
  };
  // A cancelling caller is also given the values at which the wheels stand, not those from the
  // start.
  const cancel = closeWith(options.onPickerCancel);

  return (
    <AppModal aria-label={pickerTitleText} isVisible={isVisible} onBackdropPress={cancel} atFoot>
      <View style={styles.sheet}>
        <View style={styles.header}>
          <AppText role="button" text={options.pickerCancelBtnText} onPress={cancel} />
          <H4 text={pickerTitleText} numberOfLines={2} textAlign="center" style={styles.title} />
          <AppText
            role="button"
            text={options.pickerConfirmBtnText}
            weight={WEIGHT.Bold}
            onPress={closeWith(options.onPickerConfirm)}
          />
        </View>
        <View style={styles.wheels}>
          {columns.map((column, index) => (
            <Column
              // biome-ignore lint/suspicious/noArrayIndexKey: the columns of a picker stay.
              key={index}
              index={index}
              label={`${pickerTitleText} ${index + 1}`}
              values={column}
              limit={pickerTextEllipsisLen}
              place={places[index] ?? 0}
              setPlaces={setPlaces}
            />
          ))}
        </View>
      </View>
    </AppModal>
  );
}

type ColumnProps = {
  index: number;
  label: string;
  values: readonly PickerValue[];
  /** Longer texts are cut after so many characters. */
  limit?: number;
  place: number;
  setPlaces: Dispatch<SetStateAction<number[]>>;
};

/**
 * Only the text on the wheel is cut; the callback gets the full value. The setter works from the
 * latest places, so two wheels that settle together do not undo each other.
 */
const Column = ({ index, label, values, limit, place, setPlaces }: ColumnProps) => (
  <Wheel
    label={label}
    options={values.map((value) => cut(String(value), limit))}
    selected={place}
    onSelect={(picked) =>
      setPlaces((places) => places.map((old, at) => (at === index ? picked : old)))
    }
  />
);

/**
 * The first entry decides: ['a', 'b'] is a single column and becomes [['a', 'b']], while a list of
 * lists stays as it is. An empty list becomes one empty column.
 */
const columnsOf = (data: PickerOptions['pickerData']) =>
  (Array.isArray(data[0]) ? data : [data]) as readonly (readonly PickerValue[])[];

/**
 * Compares as text, so a selected '5' finds the number 5. A value that is not offered gives -1,
 * which is raised to 0, the first option.
 */
const placeOf = (value: PickerValue | undefined, column: readonly PickerValue[]) =>
  Math.max(
    column.findIndex((offered) => String(offered) === String(value)),
    0,
  );

/**
 * Without a limit the text's own length is taken, so nothing is cut.
 */
const cut = (text: string, limit = text.length) =>
  text.length > limit ? trimToLimitContent(text, limit) : text;

/**
 * The title takes the width that the two buttons leave, which keeps them at the edges.
 */
const styles = StyleSheet.create({
  sheet: {
    paddingBottom: SPACING.M,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: PrimaryColour.White,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxs, padding: SPACING.S },
  title: { flex: 1 },
  wheels: { flexDirection: 'row', paddingHorizontal: SPACING.S },
});
