import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const WHITE = 'rgba(255, 255, 255, 1)';
const CLEAR = 'rgba(255, 255, 255, 0)';

/** A white fade at the foot of a screen, behind buttons that float there. */
export const BottomFadeOverlay = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <LinearGradient
    colors={[CLEAR, CLEAR, WHITE, WHITE]}
    pointerEvents="none"
    style={[styles.fade, style]}
  />
);

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 155 },
});
