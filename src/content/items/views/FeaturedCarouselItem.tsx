/*
 * Draws an item as a square picture with a dark gradient, its texts and, where it can be a
 * favourite, a heart. The whole picture is one press target that runs the item's onPress, while
 * the heart lies over it as a sibling with its own action. Whether there is a heart depends on the
 * item, but whether it is filled comes from useFavouriteHeart.
 */
import { StyleSheet, View } from 'react-native';
import { CardTouchable } from '@/components/cards/CardTouchable';
import { FavouriteButton } from '@/components/small/FavouriteButton';
import { DeviceWidth } from '@/constants/appConstants';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { GradientBackgroundImage } from '../../cards/GradientBackgroundImage';
import { useFavouriteHeart } from '../useFavouriteHeart';
import { FeaturedIcon } from './FeaturedIcon';
import type { ItemViewProps } from './ItemViewProps';
import { LoadingBox } from './LoadingBox';

/**
 * Worked out once, when the module loads. On a screen 390 wide the card measures 340 by 340.
 */
const SIDE = DeviceWidth - 50;

/** A picture almost as wide as the screen, with all texts on it and a heart. */
export function FeaturedCarouselItem({ item, isLoading, originalItem }: ItemViewProps) {
  // This has to stay above the early return: ItemLazyLoad renders the same view first with null
  // and then with the item, and React needs the same hooks in the same order both times. The hook
  // accepts null for that reason.
  const { isFavourite, toggle } = useFavouriteHeart(item, originalItem);
  if (isLoading || !item) {
    // The placeholder takes the width and margin of the card, so the strip does not shift when the
    // item arrives. Its height is set here because the card itself gets its height from the
    // picture.
    return <LoadingBox style={[Styles.shadowBlackDark, styles.card, { height: SIDE }]} />;
  }
  // Only undefined means that there is no heart. False and null still get one, and the value
  // itself is not used for drawing.
  const hasHeart = item.isFavourite !== undefined;
  return (
    <View style={styles.card}>
      <CardTouchable activeOpacity={0.9} onPress={item.onPress}>
        <GradientBackgroundImage
          uri={item.imageUrl}
          width={SIDE}
          height={SIDE}
          contentPosition="top"
          gradientColours={['rgba(0,0,0,0.7)', 'rgba(0,0,0,0)']}
          imageStyle={styles.picture}
        >
          {item.featuredIcon && <FeaturedIcon icon={item.featuredIcon} />}
          <View style={[styles.texts, hasHeart && styles.besideHeart]}>
            <AppText
              text={item.title}
              fontSize={FONT_SIZE.L}
              weight={WEIGHT.SemiBold}
              color={PrimaryColour.White}
            />
            {item.extraTitle && (
              <AppText
                text={item.extraTitle}
                fontSize={FONT_SIZE.S}
                color={GraysColour.LighterGray}
              />
            )}
            {item.subtitle && <AppText text={item.subtitle} color={PrimaryColour.White} />}
          </View>
        </GradientBackgroundImage>
      </CardTouchable>
      {/* An iPhone reads out what can be pressed as one, and would not find a heart inside it. */}
      {hasHeart && (
        <View style={styles.heart}>
          <FavouriteButton
            isFavourite={isFavourite}
            onToggle={toggle}
            color={PrimaryColour.White}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Texts beside a heart keep clear of it by the margin at the edge, the heart's width and one more
 * margin, as the heart is positioned absolutely and takes up no room of its own.
 */
const styles = StyleSheet.create({
  card: { width: SIDE, marginRight: SPACING.Xs, borderRadius: 12 },
  picture: { borderRadius: 12, overflow: 'hidden' },
  texts: { flex: 1, justifyContent: 'flex-end', padding: SPACING.Xs },
  // The heart is 24 wide.
  besideHeart: { paddingRight: SPACING.Xs + 24 + SPACING.Xs },
  heart: { position: 'absolute', right: SPACING.Xs, bottom: SPACING.Xs },
});
