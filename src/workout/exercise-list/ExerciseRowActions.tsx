import { StyleSheet, View } from 'react-native';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { ExerciseListText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour } from '@/design/theme';
import { useNetworkConnectivity } from '@/shell/contexts/NetworkConnectivityContext';

type ExerciseRowActionsProps = {
  /** The workout runs from its saved copy, which has the history with it. */
  offline?: boolean;
  // What is missing is not offered.
  openExerciseHistory?: () => void;
  swapPressed?: () => void;
};

/** What lies under the right end of an exercise's row. */
export function ExerciseRowActions({
  offline,
  openExerciseHistory,
  swapPressed,
}: ExerciseRowActionsProps) {
  const isOnline = useIsOnline();
  const { onUsingDisabledFeatureOffline } = useNetworkConnectivity();
  const hasHistory = isOnline || offline;
  return (
    <View style={styles.actions}>
      {openExerciseHistory && (
        <Touchable
          aria-label={ExerciseListText.HISTORY}
          onPress={hasHistory ? openExerciseHistory : onUsingDisabledFeatureOffline}
          style={[styles.action, styles.history, !hasHistory && Styles.inactive]}
        >
          <SvgIcons type={ICON_TYPE.Workout} size={ICON_SIZE.M} fill={PrimaryColour.White} />
        </Touchable>
      )}
      {swapPressed && (
        <Touchable
          aria-label={ExerciseListText.SWAP}
          onPress={isOnline ? swapPressed : onUsingDisabledFeatureOffline}
          style={[styles.action, styles.swap]}
        >
          <SvgIcons type={ICON_TYPE.Switch} size={ICON_SIZE.M} fill={PrimaryColour.White} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  action: { width: 57, alignItems: 'center', justifyContent: 'center' },
  history: { backgroundColor: PrimaryColour.ActiveBlue },
  swap: { backgroundColor: PrimaryColour.FireOrange },
});
