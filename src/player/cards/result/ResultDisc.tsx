import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeviceWidth } from '@/constants/appConstants';
import { FACE } from '@/design/text/typeScale';
import { PrimaryColour } from '@/design/theme';
import { CARD_HEIGHT } from '../upNextGeometry';

const SIZE = Math.min(0.6 * DeviceWidth, 0.42 * CARD_HEIGHT);

/** A result in the middle of its card: the ring of a clock that has done its work. */
export const ResultDisc = ({ children }: { children: ReactNode }) => (
  <View style={styles.disc}>{children}</View>
);

/** Of the digits on it. */
export const digits = {
  color: PrimaryColour.Midnight,
  fontFamily: FACE.Bold,
  fontSize: SIZE / 4,
  textAlign: 'center',
} as const;

const styles = StyleSheet.create({
  disc: {
    width: SIZE,
    height: SIZE,
    borderWidth: 10,
    borderRadius: SIZE / 2,
    borderColor: PrimaryColour.ActiveBlue,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PrimaryColour.IceBlue,
  },
});
