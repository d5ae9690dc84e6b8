import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { CollapsibleText } from '@/components/small/CollapsibleText';
import { Constants } from '@/constants/appConstants';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, H2 } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { MEDIUM_HEIGHT, PictureBox, type PictureBoxProps } from './PictureBox';

/** A longer title is written smaller. */
const SHORT_TITLE = 15;

type SummaryCardProps = {
  picture: Pick<PictureBoxProps, 'url' | 'alternative' | 'shade' | 'isCompleted'>;
  title?: string;
  subtitle?: string;
  /** The colour of the card. */
  background: string;
  /** The colour of the texts. */
  color?: string;
  /** Of the title alone, when more than that is written. */
  titleLength?: number;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  /** In the lower right corner. */
  actions?: ReactNode;
  /** On the card, beyond its edges too. */
  stamp?: ReactNode;
  /** Goes under the card, folded when it is long. */
  description?: string | null;
  onDescriptionExpanded?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A picture beside what it shows: a workout, a group of workouts or a program. */
export const SummaryCard = ({
  picture,
  title = '',
  subtitle,
  background,
  color = PrimaryColour.White,
  titleLength,
  titleStyle,
  subtitleStyle,
  actions,
  stamp,
  description,
  onDescriptionExpanded,
  style,
}: SummaryCardProps) => (
  <View style={style}>
    <View style={[Styles.shadowBlackDark, styles.card, { backgroundColor: background }]}>
      <View style={styles.picture}>
        <PictureBox
          {...picture}
          alternative={picture.alternative ?? AlternativeImageType.WORKOUT}
          height={MEDIUM_HEIGHT}
          style={styles.leftCorners}
        />
      </View>
      <View style={styles.texts}>
        <H2
          text={title}
          color={color}
          numberOfLines={3}
          style={[(titleLength ?? title.length) > SHORT_TITLE && Styles.textXLarge, titleStyle]}
        />
        <AppText text={subtitle} color={color} fontSize={FONT_SIZE.S} style={subtitleStyle} />
        {actions && <View style={styles.actions}>{actions}</View>}
      </View>
      {stamp}
    </View>
    {description && (
      <View style={styles.description}>
        <CollapsibleText
          text={description}
          limit={Constants.collapsableTextLimit}
          noHtmlContent
          onDescriptionExpanded={onDescriptionExpanded}
        />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    height: MEDIUM_HEIGHT,
    marginHorizontal: 10,
    borderRadius: 15,
  },
  picture: { width: '40%' },
  leftCorners: {
    borderRadius: 0,
    borderTopLeftRadius: 15,
    borderBottomLeftRadius: 15,
  },
  texts: { flex: 1, padding: SPACING.Xxs, gap: SPACING.Xxxxs },
  actions: { position: 'absolute', right: SPACING.Xxs, bottom: SPACING.Xxs },
  description: {
    marginHorizontal: 10,
    paddingVertical: SPACING.Xs,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
});
