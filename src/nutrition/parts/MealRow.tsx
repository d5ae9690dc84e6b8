/*
 * Gives meal rows a common frame: picture on the left, the caller's content in the middle and a
 * button at the end.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { RowFrame } from '@/components/rows/RowFrame';
import { GraysColour, SPACING } from '@/design/theme';
import { MealPicture } from './MealPicture';

type MealRowProps = {
  picture?: string | null;
  onPress: () => void;
  /** At the end of the row. */
  button: ReactNode;
  children: ReactNode;
};

/** What rows of long lists of meals look like. */
export const MealRow = ({ picture, onPress, button, children }: MealRowProps) => (
  <RowFrame
    activeOpacity={0.5}
    onPress={onPress}
    left={<MealPicture url={picture} size={84} />}
    buttons={button}
    style={styles.row}
  >
    {children}
  </RowFrame>
);

/**
 * The side distance is a margin and not padding, so the line below the row is inset as well and
 * does not reach the edges.
 */
const styles = StyleSheet.create({
  row: {
    marginHorizontal: SPACING.S,
    paddingHorizontal: 0,
    paddingVertical: SPACING.Xxxs,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
});
