/*
 * Lays out a pressable card from plain props: a picture on top, and under it a coloured band with
 * the texts on the left and an `ActionPill` on the right. It keeps no state and loads nothing. The
 * whole card shares one `onPress`, since the pill has no handler of its own.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CardTouchable } from '@/components/cards/CardTouchable';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { DeviceWidth } from '@/constants/appConstants';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { ActionPill } from './ActionPill';

type ActionCardProps = {
  testID?: string;
  imageUrl?: string | null;
  /**
   * Goes into the picture's style, while the image itself is given a square of `DeviceWidth`
   * aligned to its top.
   */
  imageHeight: number;
  title?: string | null;
  subtitle?: string | null;
  /**
   * Falls back to white when undefined, whereas `color` and `actionColor` use `||` and so also
   * replace null and an empty string.
   */
  subtitleColor?: string;
  /** Of the band under the picture. */
  color?: string | null;
  /**
   * Without a label the pill is still drawn, with an empty text in it.
   */
  actionLabel?: string | null;
  actionColor?: string | null;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A large picture over a band with texts and what the card leads to. */
export const ActionCard = ({
  testID,
  imageUrl,
  imageHeight,
  title,
  subtitle,
  subtitleColor = PrimaryColour.White,
  color,
  actionLabel,
  actionColor,
  onPress,
  style,
}: ActionCardProps) => (
  <CardTouchable
    testID={testID}
    activeOpacity={0.8}
    onPress={onPress}
    style={[Styles.shadowBlackDark, styles.card, style]}
  >
    <AdvancedBackgroundImage
      url={imageUrl}
      alternative={AlternativeImageType.WORKOUT}
      width={DeviceWidth}
      height={DeviceWidth}
      contentPosition="top"
      style={[styles.picture, { height: imageHeight }]}
    />
    <View style={[styles.band, { backgroundColor: color || PrimaryColour.Midnight }]}>
      <View style={Styles.flex}>
        {subtitle && (
          <AppText
            text={subtitle}
            fontSize={FONT_SIZE.S}
            weight={WEIGHT.SemiBold}
            color={subtitleColor}
          />
        )}
        <AppText
          text={title ?? ''}
          fontSize={FONT_SIZE.M}
          weight={WEIGHT.SemiBold}
          color={PrimaryColour.White}
        />
      </View>
      <ActionPill label={actionLabel} color={actionColor || SecondaryColour.DarkBlue} />
    </View>
  </CardTouchable>
);

/**
 * The card style does not clip its content, so picture and band each round their own outer
 * corners; the radius of 12 has to be changed in all of these styles together.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12 },
  picture: {
    width: '100%',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
    padding: SPACING.Xs,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
});
