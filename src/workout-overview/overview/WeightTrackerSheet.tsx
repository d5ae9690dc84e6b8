import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { Tabs } from '@/components/older/Tabs';
import { BottomSheetHeader } from '@/components/popups/BottomSheetHeader';
import { type SheetHandle, TrackedBottomSheet } from '@/components/popups/TrackedBottomSheet';
import { DeviceHeight } from '@/constants/appConstants';
import { H3 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { useAppDispatch } from '@/store/hooks';
import { fetchHistoryRequest } from '@/workout/api/exerciseHistory';
import { ExerciseHistoryList } from '@/workout/history/ExerciseHistoryList';
import { weightTrackerTabs } from '@/workout/history/weightTrackerTabs';
import type { Exercise } from '@/workout/types';

type WeightTrackerSheetProps = {
  /** Opens the sheet, each time that it is given anew. */
  opened: { exercise: Exercise };
  /** The history came with the saved copy. */
  offline?: boolean;
};

const ROUTES = weightTrackerTabs({ hideTracker: true });

/** What she did of an exercise in earlier workouts. */
export function WeightTrackerSheet({ opened, offline }: WeightTrackerSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  const { id, name } = opened.exercise;
  const dispatch = useAppDispatch();
  const history = useFetched(
    async (exerciseId: number, isKnown: boolean) =>
      isKnown ? ([null, { data: null }] as const) : dispatch(fetchHistoryRequest(exerciseId)),
    id,
    Boolean(offline),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: The same exercise can be opened again.
  useEffect(() => sheet.current?.show(), [opened]);

  return (
    <TrackedBottomSheet
      ref={sheet}
      theme="WorkoutOverview WeightTracker History"
      snapPoints={[0, 0.75 * DeviceHeight]}
      backdrop="clear"
      renderHeader={() => (
        <View style={styles.header}>
          <BottomSheetHeader />
          <H3 text={name} textAlign="center" />
        </View>
      )}
      renderContent={() => (
        <View style={styles.content}>
          <Tabs
            navigationState={{ index: 0, routes: ROUTES }}
            onIndexChange={() => {}}
            renderScene={() => <ExerciseHistoryList exerciseId={id} loading={history} />}
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: SPACING.Xxs, backgroundColor: PrimaryColour.White },
  content: { flex: 1, backgroundColor: PrimaryColour.White },
});
