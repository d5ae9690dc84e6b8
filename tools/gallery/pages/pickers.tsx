/*
 * Exercises the date input and three wheel pickers, whose values all live in Page's state. The
 * buttons start a picker with the current value, its confirm callback writes the new one back, and
 * the line of text under "picked" shows all four values joined by spaces. PickerHost is mounted
 * once for the whole page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { initializeAndActivatePicker } from '@/components/pickers/initializeAndActivatePicker';
import { PickerHost } from '@/components/pickers/PickerHost';
import { useMinutesSecondsPicker } from '@/components/pickers/useMinutesSecondsPicker';
import { Button } from '@/design/buttons';
import { DobInput } from '@/design/legacy/DobInput';
import { AppText } from '@/design/text';
import { SPACING } from '@/design/theme';
import { range } from '@/helpers/lists';
import {
  DEFAULT_COOKING_HOUR_MINUTES_PICKER,
  getMinutesConvertedToCookPrepTimePicker,
} from '@/nutrition/rules/cookPrepTime';

/**
 * Half-kilo steps as text: 125 gives "62.5 kg" and 124 gives "62 kg", without a decimal.
 */
const weights = range(1000).map((step) => `${step / 2} kg`);

export function Page() {
  const [birthday, setBirthday] = useState('1991-03-07');
  const [time, setTime] = useState(125);
  // Must be spelled exactly like an entry of weights, since the picker receives it as
  // selectedValue among those strings.
  const [weight, setWeight] = useState('62.5 kg');
  const [cooking, setCooking] = useState(getMinutesConvertedToCookPrepTimePicker(90));
  // The hook gets both the value and its setter, so this picker needs no confirm callback here.
  const { onEditTime } = useMinutesSecondsPicker(20, time, setTime, 'Gallery Time');

  return (
    <View style={styles.page}>
      <DobInput value={birthday} onChange={setBirthday} />
      <Button label="Time" onPress={onEditTime} />
      <Button
        label="Weight"
        onPress={() =>
          initializeAndActivatePicker(
            {
              pickerData: weights,
              selectedValue: [weight],
              pickerTitleText: 'Weight',
              // One column, so the first element of the picked array is the whole answer.
              onPickerConfirm: ([picked]) => setWeight(String(picked)),
            },
            'Gallery Weight',
          )
        }
      />
      <Button
        label="Cooking"
        onPress={() =>
          initializeAndActivatePicker(
            {
              pickerData: DEFAULT_COOKING_HOUR_MINUTES_PICKER,
              selectedValue: cooking,
              pickerTitleText: 'Cook Time',
              // Positions 0 and 2 come from the pick, turned into strings; positions 1 and 3 are
              // written as fixed text, so the state keeps its four columns whatever the wheel
              // reports there.
              onPickerConfirm: (picked) =>
                setCooking([String(picked[0]), '', String(picked[2]), '']),
            },
            'Gallery Cooking',
          )
        }
      />
      <AppText testID="picked" text={[birthday, time, weight, ...cooking].join(' ')} />
      <PickerHost />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { height: 844, padding: SPACING.M, gap: SPACING.Xs },
});
