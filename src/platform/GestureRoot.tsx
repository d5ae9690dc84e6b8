import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { isSecondTap } from './secondTap';

/** Phones recognise swipes and drags only below this. It keeps second taps from what has just appeared. */
export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={styles.root} onStartShouldSetResponderCapture={isSecondTap}>
    {children}
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
