/*
 * Puts a band on top of a white body and hands all other view props on to the outer view, where
 * the caller's style comes last and so wins over the card's own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { BlueBand } from '@/components/small/BlueBand';
import { Styles } from '@/design/styles';
import { PrimaryColour } from '@/design/theme';

/** Rows on a white card with a blue edge. */
export const BoxedRows = ({ children, style, ...box }: ViewProps & { children: ReactNode }) => (
  <View {...box} style={[Styles.shadowBlackDark, styles.box, style]}>
    <BlueBand style={styles.band} />
    <View style={styles.rows}>{children}</View>
  </View>
);

/**
 * The corners are rounded piecemeal: the band has the upper two, the rows the lower two. Clipping
 * belongs to the rows, as on the box it would cut off the shadow on iOS.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 10 },
  band: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  rows: {
    overflow: 'hidden',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: PrimaryColour.White,
  },
});
