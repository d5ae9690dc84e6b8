/*
 * Draws a meal by giving `TileTouchable` a picture that already holds the texts, where
 * `ContentCardTile` puts them underneath. Both take `TileProps`, so a row can swap one for the
 * other. `subTitle` is used twice, formatted as the visible text and in lower case as the key for
 * `DietIcon`, which draws nothing for a diet it does not know.
 */
import { StyleSheet, View } from 'react-native';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { AppText as OlderText, Size } from '@/components/older/text';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { toLower } from '@/helpers/texts';
import { feUnitTypeFormat } from '@/helpers/units';
import { DietIcon } from './DietIcon';
import { GradientBackgroundImage } from './GradientBackgroundImage';
import { type TileProps, TileTouchable } from './TileTouchable';

/**
 * `Midnight` has to be a six-digit hex colour, because two alpha digits are appended to it for the
 * gradient: E6 is 230 of 255, about 90% opaque at the foot, and 00 is fully clear at the top.
 */
const { Midnight, White } = PrimaryColour;

/** A meal, with its diet (`subTitle`) and its name on the picture. */
export const ContentCardMealTile = ({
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
      <View style={[Styles.shadowBlackDark, styles.corners]}>
        <GradientBackgroundImage
          uri={uri}
          alternative={AlternativeImageType.MEAL}
          height={height}
          width={width}
          gradientColours={[`${Midnight}E6`, `${Midnight}00`]}
          imageStyle={[styles.corners, styles.picture, cardStyle]}
        >
          {(cardTitle || subTitle) && (
            <View style={styles.texts}>
              {subTitle && (
                <View style={styles.diet}>
                  <AppText text={feUnitTypeFormat(subTitle)} fontSize={FONT_SIZE.S} color={White} />
                  <DietIcon type={toLower(subTitle)} fill="white" />
                </View>
              )}
              <OlderText text={cardTitle} size={Size.M} style={{ color: White }} />
            </View>
          )}
        </GradientBackgroundImage>
      </View>
    }
  />
);

/**
 * `corners` is used on the shadowed wrapper and on the picture, but clipping on the picture alone,
 * since a view that clips would cut off its own shadow on iOS.
 */
const styles = StyleSheet.create({
  corners: { borderRadius: 10 },
  picture: { overflow: 'hidden' },
  texts: { flex: 1, justifyContent: 'flex-end', marginHorizontal: 5, paddingBottom: 10 },
  diet: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxxs },
});
