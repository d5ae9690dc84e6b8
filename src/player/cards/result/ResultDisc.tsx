import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FACE } from '@/design/text/typeScale';
import { PrimaryColour } from '@/design/theme';
import { RING } from '../rest/restText';

/** A result in the middle of its card, as large as the ring of a rest. */
export const ResultDisc = ({ children }: { children: ReactNode }) => (
  <View style={styles.disc}>{children}</View>
);

/** Of the digits on it. */
export const digits = {
  color: PrimaryColour.Midnight,
  fontFamily: FACE.Bold,
  fontSize: 49,
  textAlign: 'center',
} as const;

const styles = StyleSheet.create({
  disc: {
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PrimaryColour.IceBlue,
  },
});
