import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CardTouchable } from '@/components/cards/CardTouchable';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { PictureShade } from '@/components/small/PictureShade';
import { PlayRoundButton } from '@/components/small/PlayRoundButton';
import { TagLabel } from '@/components/small/TagLabel';
import { CardText } from '@/constants/texts/cardText';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT, ZaravovadiText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { useGuide } from '../state/useGuide';
import type { Guide } from '../types';
import { programLines } from './programLines';

const { White } = PrimaryColour;

export type ProgramCardItem = {
  id: number | string;
  isPopular?: boolean;
  /** May be missing, or hold an id alone, where editors name a program. */
  data?: Partial<Guide>;
};

type ProgramCardProps<Item> = {
  item: Item;
  /** Gets the program as the program list has it. */
  onPressHandler?: (item: Item & { data: Guide }) => void;
  onVideoPreviewClick?: (item: Item) => void;
  style?: StyleProp<ViewStyle>;
};

/** A program that is offered. Nothing shows until it is known. */
export function ProgramCard<Item extends ProgramCardItem>({
  item,
  onPressHandler,
  onVideoPreviewClick,
  style,
}: ProgramCardProps<Item>) {
  const program = useGuide({ id: Number(item.id), ...item.data });
  if (!program) return null;

  const { main, weeks, sub } = programLines(program);
  const cardStyle = [Styles.shadowBlackDark, styles.card, style];
  const content = (
    <AdvancedBackgroundImage
      url={program.image}
      alternative={AlternativeImageType.WORKOUT}
      // Heads matter more than feet, which the texts hide.
      contentPosition={{ top: '20%' }}
      style={styles.picture}
    >
      {item.isPopular && <TagLabel text={CardText.MOST_POPULAR} style={styles.tag} />}
      <View style={styles.play}>
        {onVideoPreviewClick && program.video_preview_url && (
          <PlayRoundButton size={55} onPress={() => onVideoPreviewClick(item)} />
        )}
      </View>
      <View style={styles.texts}>
        <PictureShade text="behind" />
        <ZaravovadiText
          text={program.name}
          accessibilityRole="header"
          uppercase
          color={White}
          fontSize={FONT_SIZE.H3}
        />
        <View style={styles.row}>
          <AppText text={main} color={White} weight={WEIGHT.SemiBold} style={Styles.flex} />
          <AppText text={weeks} color={White} weight={WEIGHT.SemiBold} />
        </View>
        <AppText text={sub} color={White} fontSize={FONT_SIZE.S} />
      </View>
    </AdvancedBackgroundImage>
  );
  // A card that only looks disabled would disable the button on it too.
  if (!onPressHandler) return <View style={cardStyle}>{content}</View>;
  return (
    <CardTouchable onPress={() => onPressHandler({ ...item, data: program })} style={cardStyle}>
      {content}
    </CardTouchable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 20, backgroundColor: White },
  // A little wider than the covers, whose figures then stay whole.
  picture: { width: '100%', aspectRatio: 0.94, borderRadius: 20, overflow: 'hidden' },
  tag: { position: 'absolute', top: SPACING.Xs, left: SPACING.Xs },
  // In the middle of the card, below the faces.
  play: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  texts: { gap: SPACING.Xxxxs, padding: SPACING.S, paddingTop: SPACING.L },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACING.Xxs },
});
