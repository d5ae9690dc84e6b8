import { StyleSheet, View } from 'react-native';
import { ToggleSwitch } from '@/components/small/ToggleSwitch';
import { covered } from '@/design/covered';
import { Touchable } from '@/design/Touchable';
import { AppText } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { Analytics } from '@/services/analytics/Analytics';
import { userPropValues } from '@/services/analytics/events';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  toggleSetting,
  type WorkoutInProgressSettings,
} from '@/store/offlineData/workoutInProgressSettings';

const SETTINGS = {
  disableUpNext: {
    label: 'Show Up Next',
    event: '“Show Up Next” switch toggled',
    property: 'Show Up Next Status',
  },
  disableAudio: {
    label: 'Trainer Audio',
    event: 'Audio switch toggled',
    property: 'Audio Status',
  },
  disableSFX: {
    label: 'Sound Effects',
    event: 'Sound effects switch toggled',
    property: 'Sound Effects Status',
  },
  disableRestTimer: {
    label: 'Rest Timer',
    event: 'Rest Timer switch toggled',
    property: 'Rest Timer Status',
  },
} as const satisfies Record<keyof WorkoutInProgressSettings, object>;

/** Switches a part of the player on or off, for all workouts. */
export function PauseCardToggler({
  settingName,
}: {
  settingName: keyof WorkoutInProgressSettings;
}) {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(
    ({ offlineData }) => !offlineData.workoutInProgressSettings[settingName],
  );
  const { label, event, property } = SETTINGS[settingName];

  const toggle = () => {
    // The status is that of the setting, which is on when it switches something off.
    const status = isOn ? userPropValues.ON : userPropValues.OFF;
    Analytics.track(event, { Status: status });
    Analytics.set({ [property]: status });
    dispatch(toggleSetting(settingName));
  };

  return (
    <Touchable
      role="switch"
      aria-label={label}
      aria-checked={isOn}
      onPress={toggle}
      style={styles.row}
    >
      <AppText text={label} />
      {/* The whole row takes the press. */}
      <View {...covered(true)} pointerEvents="none" style={styles.switch}>
        <ToggleSwitch aria-label={label} value={isOn} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingVertical: SPACING.Xxxxs,
    borderBottomWidth: 1,
    borderColor: GraysColour.LighterGray,
  },
  switch: { transform: [{ scale: 0.8 }] },
});
