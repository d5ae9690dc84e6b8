import { StyleSheet, View } from 'react-native';
import { PlayerText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { AppText, type AppTextProps, FONT_SIZE, WEIGHT, ZaravovadiText } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { em } from '@/helpers/em';
import { useFittedText } from '@/platform/useFittedText';
import type { Progress } from '../rules/DeckModel';
import { ProgressIndicator } from './ProgressIndicator';
import { CARD_WIDTH } from './upNextGeometry';
import { useTestIDs } from './useCardPlace';

type CardHeadingProps = {
  name: string;
  /** As "3 SETS | 12 REPS". */
  summary: string;
  progress: Progress | null;
  roundTestID?: string;
  /** Without it the player can't be minimised here. */
  onMinimise?: () => void;
};

/** The top of a card that belongs to an exercise. */
export function CardHeading({
  name,
  summary,
  progress,
  roundTestID,
  onMinimise,
}: CardHeadingProps) {
  const nameFor = useTestIDs();
  return (
    <View style={styles.heading}>
      {onMinimise && (
        <Touchable
          testID={nameFor('minimizeWIP')}
          aria-label={PlayerText.MINIMISE}
          hitSlop={10}
          onPress={onMinimise}
          style={styles.minimise}
        >
          <SvgIcons
            type={ICON_TYPE.WorkoutFlow}
            size={ICON_SIZE.R}
            fill={PrimaryColour.FireOrange}
          />
        </Touchable>
      )}
      <CardTitle text={name} style={styles.name} />
      <CardSummary text={summary} />
      <ProgressIndicator progress={progress} roundTestID={roundTestID} />
    </View>
  );
}

/** A name that needs more than two lines has smaller letters, and never ends in dots. */
const LONG = 24;

export const CardTitle = ({ text, style }: { text: string; style?: AppTextProps['style'] }) => (
  <ZaravovadiText
    text={text}
    fontSize={text.length > LONG ? FONT_SIZE.L : FONT_SIZE.H3}
    textAlign="center"
    uppercase
    accessibilityRole="header"
    style={style}
  />
);

/** How wide a capital is on average, by its height. */
const CAPITAL = 0.56;
const LARGEST = em(2.5);

/** In one line, as large as it has room for: she reads it while she trains, with the phone on the floor. */
export function CardSummary({ text }: { text: string }) {
  const { style, ...fitted } = useFittedText();
  const room = CARD_WIDTH - 2 * SPACING.Xxs;
  const fontSize = Math.min(LARGEST, room / (CAPITAL * text.length));
  return (
    <View style={styles.summary}>
      <AppText
        text={text}
        weight={WEIGHT.Bold}
        color={GraysColour.OriginalGray}
        uppercase
        numberOfLines={1}
        {...fitted}
        style={[{ fontSize }, style]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingTop: SPACING.Xs, gap: SPACING.Xxxs, alignItems: 'center' },
  minimise: { position: 'absolute', top: SPACING.Xxs, left: SPACING.Xxs, zIndex: 1 },
  // Beside the button.
  name: { marginHorizontal: SPACING.Xl },
  summary: { maxWidth: '100%', paddingHorizontal: SPACING.Xxs },
});
