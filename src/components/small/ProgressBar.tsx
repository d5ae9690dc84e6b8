import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PrimaryColour } from '@/design/theme';

type ProgressBarProps = {
  /** From 0 to 1. */
  progress?: number;
  style?: StyleProp<ViewStyle>;
};

/** A thin line across the screen that fills from the left. */
export function ProgressBar({ progress = Number.NaN, style }: ProgressBarProps) {
  const hasProgress = !Number.isNaN(progress);
  return (
    <View
      role="progressbar"
      aria-label="Progress"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={hasProgress ? Math.round(progress * 100) : undefined}
      style={[styles.bar, style]}
    >
      <View style={[styles.line, styles.track]} />
      {hasProgress && <View style={[styles.line, { width: `${progress * 100}%` }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 4, width: '100%' },
  line: {
    position: 'absolute',
    height: 4,
    borderRadius: 2,
    backgroundColor: PrimaryColour.ActiveBlue,
  },
  track: { width: '100%', backgroundColor: '#EDEDED', opacity: 0.4 },
});
