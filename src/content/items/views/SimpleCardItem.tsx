/*
 * Shows an item as a small shadowed card, its title on a white strip within the picture, or a
 * spinner box while it loads.
 */
import { StyleSheet, View } from 'react-native';
import { CardTouchable } from '@/components/cards/CardTouchable';
import { DeviceWidth } from '@/constants/appConstants';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { ItemPicture } from './ItemPicture';
import type { ItemViewProps } from './ItemViewProps';
import { LoadingBox } from './LoadingBox';

/**
 * Only the height comes from the shared style; the width follows the device, in the stylesheet
 * below.
 */
const { height } = Styles.cardSmallSquare;

/** A small card with its title at the foot. */
export function SimpleCardItem({ item, isLoading }: ItemViewProps) {
  // The card style brings width, margin and corners but no height, so the box needs it added to
  // match the loaded card.
  if (isLoading || !item) return <LoadingBox style={[styles.card, { height }]} />;
  return (
    <CardTouchable
      activeOpacity={0.8}
      onPress={item.onPress}
      style={[Styles.shadowBlackDark, styles.card]}
    >
      <ItemPicture
        item={item}
        width={styles.card.width}
        height={height}
        badge={[28, 'mt-xxs ml-xxs']}
        style={styles.picture}
      >
        <View style={styles.strip}>
          <AppText
            text={item.title ?? ''}
            fontSize={FONT_SIZE.S}
            weight={WEIGHT.SemiBold}
            color={GraysColour.OriginalGray}
            numberOfLines={1}
          />
        </View>
      </ItemPicture>
    </CardTouchable>
  );
}

/**
 * A device 390 wide gives cards of 390 / 2.4 = 162.5, so two fit with part of a third. The card
 * does not hide its overflow, hence the picture repeats the radius of 8; change both together.
 */
const styles = StyleSheet.create({
  card: { width: DeviceWidth / 2.4, marginRight: SPACING.Xs, borderRadius: 8 },
  picture: { borderRadius: 8, justifyContent: 'flex-end' },
  strip: {
    paddingHorizontal: SPACING.Xxxs,
    paddingVertical: SPACING.Xxxxs,
    backgroundColor: PrimaryColour.White,
  },
});
