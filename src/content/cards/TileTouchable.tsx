/*
 * Gives the tiles of a row their common frame: one touchable with the picture, an optional label
 * for new content and the children below.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CardTouchable, type CardTouchableProps } from '@/components/cards/CardTouchable';
import { NewLabel } from '@/components/small/NewLabel';

/**
 * The label needs both flags, so a row can suppress it even for content that is new.
 */
type Touch = Pick<CardTouchableProps, 'testID' | 'activeOpacity' | 'onPress'> & {
  isNew?: boolean;
  canShowNewLabel?: boolean;
};

/** What every card in a row is given. */
export type TileProps = Touch & {
  uri?: string | null;
  cardTitle?: string;
  subTitle?: string;
  /** Of the picture. */
  cardStyle?: StyleProp<ViewStyle>;
  height: number;
  width: number;
};

type TileTouchableProps = Touch & {
  picture: ReactNode;
  /** Stands under the picture. */
  children?: ReactNode;
};

/** A card in a row of cards. */
export const TileTouchable = ({
  isNew,
  canShowNewLabel,
  picture,
  children,
  ...press
}: TileTouchableProps) => (
  <CardTouchable {...press} style={styles.tile}>
    <View>
      {picture}
      {isNew && canShowNewLabel && <NewLabel style={styles.new} />}
    </View>
    {children}
  </CardTouchable>
);

/**
 * The label hangs 5 over the picture's corner, so it is a sibling of the picture; inside one that
 * clips, it would be cut off.
 */
const styles = StyleSheet.create({
  tile: { marginRight: 10 },
  new: { position: 'absolute', right: -5, bottom: -5 },
});
