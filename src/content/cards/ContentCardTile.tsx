/*
 * Gives `TileTouchable` a bare picture and, as its children, a title and subtitle to stand below
 * it. With neither text the block is left out, so no empty gap remains.
 */
import { StyleSheet, View } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { type TileProps, TileTouchable } from './TileTouchable';

/** A picture over its title. */
export const ContentCardTile = ({
  uri,
  cardTitle,
  subTitle,
  cardStyle,
  height,
  width,
  ...tile
}: TileProps) => (
  <TileTouchable
    {...tile}
    picture={
      <AdvancedBackgroundImage
        url={uri}
        alternative={AlternativeImageType.WORKOUT}
        height={height}
        width={width}
        style={cardStyle}
      />
    }
  >
    {(cardTitle || subTitle) && (
      <View style={[styles.texts, { width }]}>
        <AppText text={cardTitle} weight={WEIGHT.SemiBold} />
        <AppText text={subTitle} fontSize={FONT_SIZE.S} color={GraysColour.OriginalGray} />
      </View>
    )}
  </TileTouchable>
);

/**
 * The width is added from the props, so that a long title wraps under the picture instead of
 * widening the tile.
 */
const styles = StyleSheet.create({ texts: { marginTop: SPACING.Xxxs } });
