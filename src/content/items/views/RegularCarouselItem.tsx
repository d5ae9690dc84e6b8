/*
 * Shows an item of a sideways list as a square picture with a title and, if there is one, a
 * subtitle beneath, or a spinner box while it loads.
 */
import { StyleSheet } from 'react-native';
import { CardTouchable } from '@/components/cards/CardTouchable';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { ItemPicture } from './ItemPicture';
import type { ItemViewProps } from './ItemViewProps';
import { LoadingBox } from './LoadingBox';

/**
 * Shared by the picture and the stylesheet, so the text is never wider than the picture over it.
 */
const { width, height } = Styles.cardMediumLargeSquare;

/** A square picture over its title. */
export function RegularCarouselItem({ item, isLoading }: ItemViewProps) {
  // Neither style has a height, so it is added here. The box takes the room of the picture alone;
  // the card grows by its texts once the item comes.
  if (isLoading || !item) return <LoadingBox style={[styles.card, styles.picture, { height }]} />;
  return (
    <CardTouchable activeOpacity={0.8} onPress={item.onPress} style={styles.card}>
      <ItemPicture
        item={item}
        width={width}
        height={height}
        badge={[28, 'mt-xxs ml-xxs']}
        style={styles.picture}
      />
      <AppText
        text={item.title ?? ''}
        weight={WEIGHT.SemiBold}
        numberOfLines={2}
        style={styles.title}
      />
      {item.subtitle && (
        <AppText
          text={item.subtitle}
          fontSize={FONT_SIZE.Xs}
          weight={WEIGHT.SemiBold}
          color={GraysColour.OriginalGray}
        />
      )}
    </CardTouchable>
  );
}

const styles = StyleSheet.create({
  card: { width, marginRight: SPACING.Xs },
  picture: { borderRadius: 12 },
  title: { marginTop: SPACING.Xxxs },
});
