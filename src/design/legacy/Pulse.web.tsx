import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

/** Comes and goes for as long as it is shown, also while the app is busy. */
export const Pulse = ({ style, children }: ViewProps) => (
  <View style={[style, styles.pulse]}>{children}</View>
);

const styles = StyleSheet.create({
  pulse: {
    animationKeyframes: {
      '0%, 98%, 100%': { opacity: 0 },
      '39%, 59%': { opacity: 1 },
    },
    animationDuration: '1533ms',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
