import { StyleSheet, View } from 'react-native';
import { DeviceWidth } from '@/constants/appConstants';
import { pallette } from '@/design/styles';
import { progress } from '@/design/styles/fragments/progress';

type RailroadProps = {
  /** The current step, from 1 on. */
  index: number;
  maxIndex: number;
  shape?: 'line' | 'circle';
  /** "inclusive" fills the steps up to the current one, "exclusive" the current one alone. */
  mode?: 'inclusive' | 'exclusive';
  color?: string;
  /** Of a line. All together fill the screen when absent. */
  width?: number;
  height?: number;
  circleSize?: number;
  /** The colour of the other steps. Without it they are outlined. */
  emptyFill?: string;
  emptyOutlineColor?: string;
};

/** Shows how far the member has come: a mark for each step. */
export function Railroad({
  index,
  maxIndex,
  shape,
  mode,
  color = pallette.brandGold,
  width,
  height = 4,
  circleSize = 0,
  emptyFill,
  emptyOutlineColor = pallette.brandTaupeGrey,
}: RailroadProps) {
  const steps = Array.from({ length: maxIndex }, (_, step) => step + 1);
  const isFilled = (step: number) => (mode === 'inclusive' ? step <= index : step === index);
  const empty = emptyFill
    ? { backgroundColor: emptyFill }
    : { borderWidth: 1, borderColor: emptyOutlineColor };

  return (
    <View
      role="progressbar"
      aria-label={`Step ${index} of ${maxIndex}`}
      aria-valuemin={0}
      aria-valuenow={index}
      aria-valuemax={maxIndex}
      style={progress.railroad}
    >
      {steps.map((step) => (
        <View
          key={step}
          style={[
            styles.step,
            shape === 'line' && [
              styles.line,
              { width: width ?? DeviceWidth / maxIndex - 12, height },
            ],
            shape === 'circle' && [
              styles.circle,
              { width: circleSize, height: circleSize, borderRadius: circleSize / 2 },
            ],
            isFilled(step) ? { backgroundColor: color } : empty,
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { alignSelf: 'center', overflow: 'hidden' },
  line: { marginHorizontal: 1 },
  circle: { margin: 4 },
});
