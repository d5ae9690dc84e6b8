import { StyleSheet, View } from 'react-native';

/** In a browser the branches change at once. */
export const AnimatedBranch = ({ children }: { children: React.ReactNode }) => (
  <View style={StyleSheet.absoluteFill}>{children}</View>
);
