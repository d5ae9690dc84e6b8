/*
 * Shows an item as a full row, with a small picture on the left and up to three texts on the
 * right, or a spinner box while it loads.
 */
import { StyleSheet, View } from 'react-native';
import { CardTouchable } from '@/components/cards/CardTouchable';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { ItemPicture } from './ItemPicture';
import type { ItemViewProps } from './ItemViewProps';
import { LoadingBox } from './LoadingBox';

/**
 * Kept whole, because it gives the picture its size and its style, and the loading box its shape.
 */
const { avatarSquareRoundLarge: square } = Styles;

/** A row: a picture, and beside it all that is known of the item. */
export function RegularListItem({ item, isLoading }: ItemViewProps) {
  // The later style wins, so the box keeps the height of the square but stretches over the whole
  // row, as the loaded item will.
  if (isLoading || !item) return <LoadingBox style={[square, { width: '100%' }]} />;
  return (
    <CardTouchable activeOpacity={0.8} onPress={item.onPress} style={styles.row}>
      <ItemPicture
        item={item}
        width={square.width}
        height={square.height}
        badge={[26, 'mt-xxxs ml-xxxs']}
        style={square}
      />
      <View style={Styles.flex}>
        {item.extraTitle && (
          <AppText text={item.extraTitle} fontSize={FONT_SIZE.S} color={PrimaryColour.ActiveBlue} />
        )}
        <AppText text={item.title} fontSize={FONT_SIZE.M} weight={WEIGHT.SemiBold} />
        {item.subtitle && (
          <AppText text={item.subtitle} fontSize={FONT_SIZE.S} color={GraysColour.OriginalGray} />
        )}
      </View>
    </CardTouchable>
  );
}

/**
 * The row centres the picture and the texts on each other, so a lone title stands level with the
 * middle of the picture.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs },
});
