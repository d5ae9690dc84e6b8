/*
 * Draws a category as a picture with its title, which can be pressed unless it is marked as coming
 * soon. In that state the card is disabled and a half-transparent layer with a notice covers the
 * picture. The label for something new is placed outside the picture, beside that layer and not
 * under it.
 */
import { StyleSheet, View } from 'react-native';
import { CardTouchable } from '@/components/cards/CardTouchable';
import { PictureBox } from '@/components/cards/PictureBox';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { NewLabel, POSITION } from '@/components/small/NewLabel';
import { CardText } from '@/constants/texts/cardText';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour } from '@/design/theme';

type ContentCardCategoryProps = {
  cardTitle: string;
  image?: string | null;
  /**
   * Passed on with `activeOpacity` through the rest props, so it takes no effect while the card is
   * disabled.
   */
  onPress?: () => void;
  isNew?: boolean;
  /** Announces the category, which cannot be opened yet. */
  comingSoon?: boolean;
  activeOpacity?: number;
};

/** A category of workouts. */
export const ContentCardCategory = ({
  cardTitle,
  image,
  isNew,
  comingSoon,
  ...press
}: ContentCardCategoryProps) => (
  <CardTouchable {...press} disabled={comingSoon}>
    <PictureBox url={image} alternative={AlternativeImageType.WORKOUT} height={100} shade="top">
      {comingSoon && (
        <View style={styles.announcement}>
          <AppText
            text={CardText.LAUNCHING_SOON}
            color={PrimaryColour.White}
            fontSize={FONT_SIZE.S}
          />
        </View>
      )}
      <AppText
        text={cardTitle}
        color={PrimaryColour.White}
        weight={WEIGHT.SemiBold}
        style={styles.title}
      />
    </PictureBox>
    {isNew && <NewLabel position={POSITION.BottomRight} style={Styles.newStampContentCard} />}
  </CardTouchable>
);

/**
 * The layer fills the picture without taking up room, so the title keeps its place, and being
 * drawn later it lies on top. The `80` is appended as hex alpha, 128 of 255 or about half, which
 * needs the base colour to be written with six hex digits.
 */
const styles = StyleSheet.create({
  title: { margin: 10 },
  announcement: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${PrimaryColour.Midnight}80`,
  },
});
