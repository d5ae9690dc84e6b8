import { StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import type { AlternativeImageType } from '@/components/images/alternativeImages';
import { CompletionCorner } from '@/components/small/CompletionCorner';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';

type PictureCardProps = {
  image: string | null | undefined;
  alternative: AlternativeImageType;
  /** Stands over the title. */
  prefix?: string;
  title: string | undefined;
  subtitle?: string;
  completed?: boolean;
  onPress?: () => void;
};

/** A workout of hers, or a rest. */
export const PictureCard = ({
  image,
  alternative,
  prefix,
  title,
  subtitle,
  completed,
  onPress,
}: PictureCardProps) => (
  <Touchable
    role={onPress ? 'button' : undefined}
    activeOpacity={0.8}
    disabled={!onPress}
    onPress={onPress}
    style={styles.card}
  >
    <AdvancedImage
      url={image}
      alternative={alternative}
      width={100}
      height={100}
      style={Styles.avatarSquareRoundLarge}
    />
    <View style={styles.texts}>
      {prefix && <AppText text={prefix} fontSize={FONT_SIZE.S} color={PrimaryColour.ActiveBlue} />}
      <AppText text={title} fontSize={FONT_SIZE.M} weight={WEIGHT.SemiBold} />
      {subtitle && (
        <AppText
          text={subtitle}
          fontSize={FONT_SIZE.R}
          weight={WEIGHT.SemiBold}
          color={GraysColour.OriginalGray}
        />
      )}
    </View>
    {completed && <CompletionCorner side={50} />}
  </Touchable>
);

/** Holds the place of such a card while it is on its way. */
export const ComingCard = () => (
  <View role="progressbar" aria-label="Loading" style={styles.card}>
    <View style={[Styles.avatarSquareRoundLarge, styles.coming]} />
    <View style={styles.texts}>
      <View style={[styles.coming, styles.line, { width: '60%' }]} />
      <View style={[styles.coming, styles.line, { width: '35%' }]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xs,
    padding: SPACING.Xxs,
    borderRadius: 16,
    backgroundColor: PrimaryColour.White,
    ...Styles.shadowBlackDark,
  },
  texts: { flex: 1, gap: SPACING.Xxxxs },
  coming: { backgroundColor: GraysColour.LighterGray },
  line: { height: 12, marginVertical: 5, borderRadius: 6 },
});
