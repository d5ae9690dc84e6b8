import { StyleSheet, View } from 'react-native';
import { initializeAndActivatePicker } from '@/components/pickers/initializeAndActivatePicker';
import { POPUP_THEME_ID, WeightTrackerText } from '@/constants/texts';
import { BaseTextInput, type BaseTextInputProps } from '@/design/BaseTextInput';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, WEIGHT } from '@/design/text';
import { FACE } from '@/design/text/typeScale';
import { GraysColour, PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { Format } from '@/helpers/durations';
import { alert } from '@/platform/alert';
import { weightUnitToShow } from '@/workout/rules/weightUnits';
import type { TrackedSet } from '@/workout/types';
import { isDecimal, readWeight, readWholeNumber } from '../../rules/typedNumbers';
import type { LoggedExercise } from './useLoggedExercise';

const HIGHEST = 999;

/** A set without reps goes by its time. */
export const hasReps = ({ reps }: TrackedSet) => reps === null || (reps !== undefined && reps >= 0);

type SetRowProps = { set: TrackedSet; index: number; log: LoggedExercise; canEditReps: boolean };

export function SetRow({ set, index, log, canEditReps }: SetRowProps) {
  const unit = weightUnitToShow(set.metric);

  const typeWeight = (text: string) => {
    if (!isDecimal(text)) return;
    if (readWeight(text) > HIGHEST) alert(WeightTrackerText.MAX_VALUE);
    else log.setWeight(index, text);
  };
  const typeReps = (text: string) => {
    const reps = readWholeNumber(text);
    if (isDecimal(text) && reps <= HIGHEST) log.setReps(index, reps);
  };

  return (
    <View style={columns.row}>
      <AppText text={index + 1} weight={WEIGHT.Bold} style={columns.set} />
      <NumberField
        testID={`WEIGHT_${index}`}
        placeholder={WeightTrackerText.WEIGHT_FIELD}
        keyboardType="decimal-pad"
        value={textOf(set.weight)}
        onChangeText={typeWeight}
        style={columns.weight}
      />
      <AppText
        role="button"
        text={unit}
        underline
        onPress={() => log.setUnit(unit === 'kg' ? 'lbs' : 'kg')}
        style={[columns.unit, styles.unit]}
      />
      {hasReps(set) ? (
        <NumberField
          testID={`REP_${index}`}
          placeholder={WeightTrackerText.REPS_FIELD}
          keyboardType="number-pad"
          editable={canEditReps}
          value={textOf(set.reps)}
          onChangeText={typeReps}
          style={columns.result}
        />
      ) : (
        <AppText
          role="button"
          text={Format.timeForDisplay(set.time ?? 0)}
          weight={WEIGHT.SemiBold}
          onPress={() => pickTime(set.time ?? 0, (time) => log.setTime(index, time))}
          style={[columns.result, styles.time]}
        />
      )}
      <Touchable
        testID={`removeSet${index}Btn`}
        aria-label={WeightTrackerText.removeSet(index + 1)}
        hitSlop={6}
        onPress={() => log.removeSet(index)}
        style={columns.remove}
      >
        <SvgIcons type={ICON_TYPE.Minimise} size={ICON_SIZE.R} fill={GraysColour.OriginalGray} />
      </Touchable>
    </View>
  );
}

/** A planned 0 stands for nothing. A typed one is the beginning of a number. */
const textOf = (value: TrackedSet['weight']) => (value ? String(value) : '');

function pickTime(time: number, onPick: (seconds: number) => void) {
  initializeAndActivatePicker(
    {
      pickerData: [
        Array.from({ length: 20 }, (_, minute) => minute + 1),
        Array.from({ length: 60 }, (_, second) => second),
      ],
      selectedValue: [Math.floor(time / 60), time % 60],
      pickerTitleText: WeightTrackerText.SELECT_TIME,
      onPickerConfirm: ([minutes, seconds]) => onPick(60 * Number(minutes) + Number(seconds)),
    },
    POPUP_THEME_ID.WeightTrackerCardTimePicker,
  );
}

const NumberField = ({ style, ...field }: BaseTextInputProps) => (
  <BaseTextInput
    aria-label={field.placeholder}
    placeholderTextColor={GraysColour.OriginalGray}
    returnKeyType="done"
    maxLength={7}
    {...field}
    style={[styles.field, field.editable === false && styles.fixed, style]}
  />
);

export const columns = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxs },
  set: { width: 28, textAlign: 'center' },
  weight: { flex: 3, minWidth: 0, textAlign: 'center' },
  unit: { width: 28, textAlign: 'center' },
  result: { flex: 2, minWidth: 0, textAlign: 'center' },
  remove: { width: 28, alignItems: 'center' },
});

const styles = StyleSheet.create({
  field: {
    height: 44,
    paddingVertical: 0,
    paddingHorizontal: SPACING.Xxxs,
    borderRadius: 12,
    color: PrimaryColour.Midnight,
    backgroundColor: PrimaryColour.IceBlue,
    fontFamily: FACE.SemiBold,
    fontSize: 16,
    outlineColor: PrimaryColour.ActiveBlue,
  },
  fixed: { opacity: 0.5 },
  unit: { paddingVertical: 11, color: SecondaryColour.DarkBlue },
  time: { paddingVertical: 11 },
});
