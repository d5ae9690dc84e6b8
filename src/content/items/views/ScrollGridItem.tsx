/*
 * Shows an item as a bordered card, with a picture on the left and its title and optional subtitle
 * on the right, or a spinner box while it loads.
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
 * Gives the loading box and the picture the same height, so the card hardly moves when the item
 * arrives.
 */
const { height } = Styles.avatarSquareRoundLarge;

/** A wide card: a picture, and its title beside it. */
export function ScrollGridItem({ item, isLoading }: ItemViewProps) {
  if (isLoading || !item) return <LoadingBox style={[styles.card, { height }]} />;
  return (
    <CardTouchable activeOpacity={0.8} onPress={item.onPress} style={styles.card}>
      <ItemPicture item={item} width={115} height={height} badge={[26, 'mt-xxxs ml-xxxs']} />
      <View style={styles.texts}>
        <AppText
          text={item.title}
          fontSize={FONT_SIZE.M}
          weight={WEIGHT.SemiBold}
          numberOfLines={2}
        />
        {item.subtitle && (
          <AppText
            text={item.subtitle}
            fontSize={FONT_SIZE.S}
            weight={WEIGHT.SemiBold}
            color={GraysColour.OriginalGray}
          />
        )}
      </View>
    </CardTouchable>
  );
}

/**
 * The picture gets no corners of its own here; the hidden overflow of the card cuts it to the
 * radius of 12. With flex 1 the texts take the width that the 115 of the picture leaves, which
 * makes a long title wrap inside the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: GraysColour.LighterGray,
    backgroundColor: PrimaryColour.White,
  },
  texts: { flex: 1, justifyContent: 'center', padding: SPACING.Xs },
});
