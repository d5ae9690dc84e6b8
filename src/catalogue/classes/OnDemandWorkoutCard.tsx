/*
 * Draws a class as a card: picture, name, trainer, category with difficulty, and minutes. Pressing
 * the card hands the class to `onPress`, while the heart reports the wanted state through
 * `toggleFavourite`. The heart is laid over the card as a sibling of the pressable part, so the
 * two presses stay apart. The card keeps no state of its own; whether it is a favourite is up to
 * the caller.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardTouchable } from '@/components/cards/CardTouchable';
import { categoryAndDifficulty } from '@/components/cards/workoutTexts';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { FavouriteButton } from '@/components/small/FavouriteButton';
import { ImmutableText } from '@/constants/texts';
import { ICON_SIZE } from '@/design/icons';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { getTrainerDisplayName, type TrainerName } from '@/helpers/trainers';

/**
 * Shared by the picture and the heart, which is placed by it. A picture of another height in the
 * style moves the heart along.
 */
const { height: HEIGHT } = Styles.onDemandCardImage;

/**
 * Asks for just the fields that the card reads, so that different kinds of workouts fit. All those
 * named here may be missing.
 */
type OnDemandWorkout = Parameters<typeof categoryAndDifficulty>[0] & {
  name?: string;
  image?: string | null;
  trainer?: TrainerName | null;
  workout_duration_minutes?: number | null;
};

/**
 * Generic so that the callbacks get back the caller's own type of workout. `memo` would lose the
 * type parameter, which is why the component is cast at its end. Being memoised, a card skips a
 * render only if all props are identical, the callbacks included.
 */
type OnDemandWorkoutCardProps<Workout extends OnDemandWorkout> = {
  workout: Workout;
  onPress?: (workout: Workout) => void;
  isFavourite?: boolean;
  toggleFavourite: (workout: Workout, isFavourite: boolean) => void;
  /** As wide as its place, instead of a part of the screen. */
  fullWidth?: boolean;
  /** Keeps its distance from its neighbours in a list. */
  listItem?: boolean;
};

/** A class on video. */
export const OnDemandWorkoutCard = memo(function OnDemandWorkoutCard<
  Workout extends OnDemandWorkout,
>({
  workout,
  onPress,
  isFavourite,
  toggleFavourite,
  fullWidth,
  listItem,
}: OnDemandWorkoutCardProps<Workout>) {
  const { name, image, trainer, workout_duration_minutes: minutes } = workout;
  const trainerName = getTrainerDisplayName(trainer);
  // The width and the list padding belong to the outer view, the shadow and the corners to the
  // inner one. An empty trainer name drops its line. `!!minutes` turns 0 into false, because a
  // bare 0 would be rendered outside a text, which React Native does not allow.
  return (
    <View
      style={[!fullWidth && Styles.onDemandCard, listItem && Styles.liveWorkoutListCardPadding]}
    >
      <View style={[Styles.shadowBlackDark, styles.card]}>
        <CardTouchable onPress={() => onPress?.(workout)}>
          <AdvancedBackgroundImage
            url={image}
            alternative={AlternativeImageType.WORKOUT}
            height={1.5 * HEIGHT}
            style={Styles.onDemandCardImage}
            noPlaceholderBackground
          />
          <View style={styles.texts}>
            <View style={styles.besideHeart}>
              <AppText text={name} fontSize={FONT_SIZE.M} weight={WEIGHT.SemiBold} />
              {trainerName !== '' && (
                <AppText
                  text={`${ImmutableText.WITH} ${trainerName}`}
                  color={GraysColour.OriginalGray}
                  fontSize={FONT_SIZE.Xs}
                />
              )}
            </View>
            <View style={styles.row}>
              <AppText
                text={categoryAndDifficulty(workout)}
                color={PrimaryColour.ActiveBlue}
                fontSize={FONT_SIZE.Xs}
                style={Styles.flex}
              />
              {!!minutes && (
                <AppText text={`${minutes} ${ImmutableText.MINS}`} fontSize={FONT_SIZE.Xs} />
              )}
            </View>
          </View>
        </CardTouchable>
        {/* An iPhone reads out what can be pressed as one, and would not find a heart inside it. */}
        <View style={styles.heart}>
          <FavouriteButton
            isFavourite={isFavourite}
            onToggle={(isWanted) => toggleFavourite(workout, isWanted)}
            size={ICON_SIZE.S}
          />
        </View>
      </View>
    </View>
  );
}) as <Workout extends OnDemandWorkout>(props: OnDemandWorkoutCardProps<Workout>) => ReactNode;

/**
 * The heart is positioned against the card: at a HEIGHT of 120 it starts at 120 plus `Xxs`, level
 * with the name, as the texts have the same padding below the picture. `besideHeart` keeps a long
 * name from running under it, so a heart of another size needs another number there.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 15, backgroundColor: PrimaryColour.White },
  texts: { gap: SPACING.Xxxs, padding: SPACING.Xxs },
  // The heart is 18 wide.
  besideHeart: { paddingRight: 18 + SPACING.Xxs },
  heart: { position: 'absolute', top: HEIGHT + SPACING.Xxs, right: SPACING.Xxs },
  row: { flexDirection: 'row', gap: SPACING.Xxs },
});
