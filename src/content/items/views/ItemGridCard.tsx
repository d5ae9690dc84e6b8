/*
 * Shows an item as a pressable picture with its title written across the top, or a spinner box of
 * the grid card's style until the item is there.
 */
import { StyleSheet } from 'react-native';
import { CardTouchable } from '@/components/cards/CardTouchable';
import { PictureShade } from '@/components/small/PictureShade';
import { Styles } from '@/design/styles';
import { AppText, WEIGHT } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import { ItemPicture } from './ItemPicture';
import type { ItemViewProps } from './ItemViewProps';
import { LoadingBox } from './LoadingBox';

/** A flat picture with its title on it. */
export function ItemGridCard({ item, isLoading }: ItemViewProps) {
  // A null item counts as loading too, so everything below reads item without a check.
  if (isLoading || !item) return <LoadingBox style={[styles.card, Styles.categoryCard]} />;
  return (
    <CardTouchable activeOpacity={0.8} onPress={item.onPress}>
      <ItemPicture
        item={item}
        height={Styles.categoryCard.height}
        badge={[28, 'mt-xxxs ml-xxxs']}
        style={styles.card}
      >
        <PictureShade text="top" />
        <AppText
          text={item.title}
          weight={WEIGHT.SemiBold}
          color={PrimaryColour.White}
          numberOfLines={2}
          style={[styles.title, item.featuredIcon && styles.besideBadge]}
        />
      </ItemPicture>
    </CardTouchable>
  );
}

/**
 * The specific marginLeft wins over margin, so with a featured icon the title starts 44 from the
 * left instead of 10, past the badge of size 28.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8 },
  title: { margin: 10 },
  besideBadge: { marginLeft: 44 },
});
