/*
 * Draws a trainer as a pressable row with a round portrait, her full name and, where her program
 * information has one, a line of description. A press hands the whole trainer to the parent, which
 * decides where it leads.
 */
import { StyleSheet, View } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { getTrainerFullName } from '@/helpers/trainers';
import type { Trainer } from '@/programs/types';

type TrainerListItemProps = { trainer: Trainer; onTrainerClick: (trainer: Trainer) => void };

/**
 * The width and the height of the portrait. Half of it, 37.5, is the corner radius, which makes a
 * circle only as long as both sides are equal.
 */
const SIZE = 75;

export function TrainerListItem({ trainer, onTrainerClick }: TrainerListItemProps) {
  // Either part may be missing. Then this is undefined, and the name stands alone.
  const line = trainer.program_information?.program_description;
  // An `activeOpacity` of 1 keeps the row from fading while it is pressed. The role tells screen
  // readers that a press leads elsewhere.
  return (
    <Touchable
      role="link"
      activeOpacity={1}
      onPress={() => onTrainerClick(trainer)}
      style={styles.row}
    >
      <AdvancedBackgroundImage
        url={trainer.image_profile}
        alternative={AlternativeImageType.WORKOUT}
        width={SIZE}
        height={SIZE}
        style={styles.portrait}
      />
      <View style={styles.texts}>
        <AppText
          text={getTrainerFullName(trainer)}
          fontSize={FONT_SIZE.M}
          weight={WEIGHT.SemiBold}
        />
        {line && (
          <AppText
            text={line}
            fontSize={FONT_SIZE.S}
            weight={WEIGHT.SemiBold}
            color={PrimaryColour.ActiveBlue}
          />
        )}
      </View>
    </Touchable>
  );
}

/**
 * Without `overflow: 'hidden'` the corners of the picture could stick out of the round frame.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xs,
    paddingVertical: SPACING.Xs,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
  portrait: { borderRadius: SIZE / 2, overflow: 'hidden' },
  texts: { ...Styles.flex, gap: SPACING.Xxxxs },
});
