import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GraysColour } from '@/design/theme';

export const DashboardSeparator = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, style]} />
);

const styles = StyleSheet.create({
  line: { height: StyleSheet.hairlineWidth, backgroundColor: GraysColour.Gray },
});
