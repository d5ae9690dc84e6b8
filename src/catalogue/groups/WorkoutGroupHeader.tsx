/*
 * Draws a title and subtitle with an optional switch for home workouts at their side. It keeps no
 * state: the value comes from the parent, and a change goes back through the callback.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ToggleSwitch } from '@/components/small/ToggleSwitch';
import { GuideText } from '@/constants/texts';
import { AppText, FONT_SIZE, H2, WEIGHT } from '@/design/text';
import { SPACING } from '@/design/theme';

type WorkoutGroupHeaderProps = {
  title?: string;
  subtitle?: string;
  /**
   * Left out, it counts as false and the switch is shown.
   */
  hideSwitch?: boolean;
  /** Whether only workouts for home are shown. */
  switchValue?: boolean;
  /**
   * Has to update `switchValue` in the parent, as nothing here remembers the new position.
   */
  onSwitchChanged?: (isOn: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

/** Stands over a list of workouts. */
export const WorkoutGroupHeader = ({
  title,
  subtitle,
  hideSwitch,
  switchValue,
  onSwitchChanged,
  style,
}: WorkoutGroupHeaderProps) => (
  <View style={[styles.row, style]}>
    <View style={styles.titles}>
      <H2 text={title} />
      <AppText text={subtitle} />
    </View>
    {!hideSwitch && (
      <View style={styles.switch}>
        <AppText
          text={GuideText.HOME_ONLY_SWITCH}
          fontSize={FONT_SIZE.Xs}
          weight={WEIGHT.SemiBold}
        />
        <ToggleSwitch
          aria-label={GuideText.HOME_ONLY_SWITCH}
          value={switchValue}
          onValueChange={onSwitchChanged}
        />
      </View>
    )}
  </View>
);

/**
 * With `box-none` the row itself catches no touches but its children still can, which keeps the
 * switch usable; `none` on the titles lets touches through them as well.
 */
const styles = StyleSheet.create({
  // It may lie over the list: a drag on its titles moves that.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xs,
    pointerEvents: 'box-none',
  },
  titles: { flex: 1, gap: 3, pointerEvents: 'none' },
  switch: { alignItems: 'center', gap: SPACING.Xxxxs },
});
