import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { GradientBackgroundImage } from '@/components/images/GradientBackgroundImage';
import { AppText as OlderText, Size } from '@/components/small/text';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { toLower } from '@/helpers/texts';
import { feUnitTypeFormat } from '@/helpers/units';
import { DietIcon } from './DietIcon';
import { type TileProps, TileTouchable } from './TileTouchable';

const { White } = PrimaryColour;

type ContentCardMealTileProps = TileProps & {
  uri?: string | null;
  cardTitle?: string;
  /** The type of the meal's diet. */
  subTitle?: string;
  cardStyle?: StyleProp<ViewStyle>;
  height: number;
  width: number;
};

/** A meal, with its diet and its name on the picture. */
export const ContentCardMealTile = ({
  uri,
  cardTitle,
  subTitle,
  cardStyle,
  height,
  width,
  ...tile
}: ContentCardMealTileProps) => (
  <TileTouchable
    {...tile}
    picture={
      <View style={Styles.shadowBlackDark}>
        <GradientBackgroundImage
          uri={uri}
          alternative={AlternativeImageType.MEAL}
          height={height}
          width={width}
          imageStyle={[styles.picture, cardStyle]}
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

const styles = StyleSheet.create({
  picture: { borderRadius: 10, overflow: 'hidden' },
  texts: { flex: 1, justifyContent: 'flex-end', marginHorizontal: 5, paddingBottom: 10 },
  diet: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxxs },
});
