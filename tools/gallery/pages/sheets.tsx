import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { ActionBottomSheet, type ActionSheetHandle } from '@/components/popups/ActionBottomSheet';
import { type SheetHandle, TrackedBottomSheet } from '@/components/popups/TrackedBottomSheet';
import { Button } from '@/design/buttons';
import { AppText, H3 } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

export function Page() {
  const history = useRef<SheetHandle>(null);
  const actions = useRef<ActionSheetHandle>(null);
  const [reports, setReports] = useState<string[]>([]);
  const report = (name: string) => () => setReports((all) => [...all, name]);

  // It opens although it has only just been drawn.
  useEffect(() => actions.current?.show(), []);

  return (
    <GestureHandlerRootView style={styles.screen}>
      <Button label="Actions" onPress={() => actions.current?.show()} />
      <Button label="History" onPress={() => history.current?.show()} />
      <AppText testID="reports" text={reports.join(' ')} />
      <TrackedBottomSheet
        ref={history}
        theme="Gallery History"
        snapPoints={[-20, 420]}
        backdrop="clear"
        enabledInnerScrolling
        renderContent={() => (
          <View style={[styles.content, styles.white]}>
            <H3 text="Goblet squat" />
            {Array.from({ length: 30 }, (_, day) => (
              <AppText key={String(day)} text={`${day + 1} March: 3 × 12 × 14 kg`} />
            ))}
          </View>
        )}
        onOpenStart={report('openStart')}
        onOpenEnd={report('openEnd')}
        onCloseStart={report('closeStart')}
        onCloseEnd={report('closeEnd')}
      />
      <ActionBottomSheet
        ref={actions}
        theme="Gallery Actions"
        snapPoints={[0, 300]}
        renderContent={() => (
          <View style={[styles.content, styles.grey]}>
            <H3 text="Lower body power" />
            <Button label="Restart Workout" onPress={() => actions.current?.dismiss()} />
          </View>
        )}
        setTransparentHeader={report('clearHeader')}
        unsetTransparentHeader={report('header')}
        onCloseEnd={report('closed')}
      />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  screen: { height: 844, padding: SPACING.M, gap: SPACING.Xs },
  content: { flexGrow: 1, padding: SPACING.M, gap: SPACING.Xs },
  white: { backgroundColor: PrimaryColour.White },
  grey: { backgroundColor: GraysColour.BleakGray },
});
