import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import {
  ChoosePlanStartDate,
  type StartDateSheetHandle,
} from '@/components/popups/ChoosePlanStartDate';
import { ProgressBar } from '@/components/small/ProgressBar';
import { WorkoutTypes } from '@/constants/enums';
import { SecondaryColour, SPACING } from '@/design/theme';

const noSave = () => {};

/** Sheets as they open on a phone: each fills the view around it. */
export function Page() {
  const start = useRef<StartDateSheetHandle>(null);
  const past = useRef<StartDateSheetHandle>(null);
  const saving = useRef<StartDateSheetHandle>(null);
  useEffect(() => {
    for (const sheet of [start, past, saving]) sheet.current?.show();
  }, []);

  return (
    <GestureHandlerRootView>
      <View style={styles.bars}>
        <ProgressBar />
        <ProgressBar progress={0.5} />
        <ProgressBar progress={1} />
      </View>
      <View style={styles.screen}>
        <ChoosePlanStartDate ref={start} theme="Gallery" onStartDateSelected={noSave} />
      </View>
      <View style={styles.screen}>
        <ChoosePlanStartDate
          ref={past}
          theme="Gallery"
          title="Select a date to mark this workout as completed."
          isDateSelector
          noFutureWeek
          workoutColour={WorkoutTypes.YOGA}
          onStartDateSelected={noSave}
        />
      </View>
      <View style={styles.screen}>
        <ChoosePlanStartDate ref={saving} theme="Gallery" isSaving onStartDateSelected={noSave} />
      </View>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  bars: { gap: SPACING.Xxs, paddingVertical: SPACING.Xxs },
  screen: { height: 360, marginBottom: SPACING.Xxs, backgroundColor: SecondaryColour.DarkBlue },
});
