import { memo, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ButtonText, WorkoutsText } from '@/constants/texts';
import { ButtonHollow } from '@/design/buttons';
import { Incline, Pace } from '@/design/legacy';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, H3, ZaravovadiText } from '@/design/text';
import { SPACING } from '@/design/theme';
import type { ExerciseCardModel } from '../../rules/DeckModel';
import { usePlayer } from '../../usePlayer';
import { CardFrame, StripSummary } from '../CardFrame';
import { CardHeading } from '../CardHeading';
import { CardSwapExerciseIcon, CardWeightTrackerIcon } from '../cardIcons';
import { ExercisePicture } from '../ExercisePicture';
import { IS_LOW, STRIP } from '../upNextGeometry';
import { useCardPlace, useFade, useTestIDs } from '../useCardPlace';
import { ExerciseCardControls } from './ExerciseCardControls';
import { GrowingPicture } from './GrowingPicture';

/** One exercise: the one that she does, the one before, or the next. */
export const ExerciseCard = memo(function ExerciseCard({ card }: { card: ExerciseCardModel }) {
  const player = usePlayer();
  const { slot } = useCardPlace();
  const nameFor = useTestIDs();
  const controls = useFade('controls');
  const arrived = useFade('arrived');
  const [room, setRoom] = useState<LayoutRectangle>();
  const { exercise, media, controls: buttons } = card;

  return (
    <CardFrame
      strip={<ExerciseStrip card={card} />}
      overlay={slot === 'upNext' && room && <GrowingPicture card={card} room={room} />}
    >
      <CardHeading
        name={exercise.name ?? ''}
        summary={card.summary}
        progress={card.progress}
        roundTestID={nameFor(card.roundTestID)}
        onMinimise={card.canMinimise ? player.minimise : undefined}
      />
      <Touchable
        testID={nameFor(card.testID)}
        aria-label={WorkoutsText.HOW_TO}
        activeOpacity={0.9}
        onPress={() => player.open('method')}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}
        style={styles.media}
      >
        <Animated.View style={[styles.picture, arrived]}>
          <ExercisePicture
            media={media}
            isPlaying={slot === 'current'}
            isMirrored={card.isMirrored}
          />
        </Animated.View>
      </Touchable>
      <Animated.View style={controls}>
        {card.toBeat && (
          <View style={styles.toBeat}>
            <AppText text={WorkoutsText.TO_BEAT} fontSize={FONT_SIZE.S} underline />
            <H3 text={card.toBeat} />
          </View>
        )}
        <View style={IS_LOW ? styles.iconsAside : styles.icons}>
          {card.incline !== null && <Incline incline={card.incline} />}
          <CardSwapExerciseIcon
            show={card.canSwap}
            testID={nameFor('swapExerciseBtn')}
            onPress={() => player.open('swap')}
          />
          {card.rpe !== null && <Pace pace={card.rpe} onPress={() => player.open('rpe')} />}
          <CardWeightTrackerIcon
            show={card.canLog}
            isUsingSavedWorkouts={card.isOffline}
            testID={nameFor('weightTrackerBtn')}
            onPress={() => player.open('weightTracker')}
          />
        </View>
        {card.startsFromRest ? (
          <ButtonHollow
            label={ButtonText.START_EXERCISE}
            onPress={player.startFromRest}
            style={styles.start}
          />
        ) : (
          buttons && <ExerciseCardControls controls={buttons} />
        )}
      </Animated.View>
    </CardFrame>
  );
});

/** What is said of the next exercise while the current one is on. */
const ExerciseStrip = ({ card }: { card: ExerciseCardModel }) => (
  <View style={styles.strip}>
    <StripSummary text={card.upNextSummary} />
    <ZaravovadiText
      text={card.exercise.name}
      fontSize={FONT_SIZE.L}
      uppercase
      numberOfLines={IS_LOW ? 1 : 2}
    />
  </View>
);

const styles = StyleSheet.create({
  media: { flex: 1, marginTop: SPACING.Xxs, marginHorizontal: IS_LOW ? 60 : SPACING.Xs },
  picture: { flex: 1 },
  toBeat: { alignItems: 'center', marginTop: SPACING.Xxxs },
  icons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.M,
    marginTop: SPACING.Xxs,
  },
  // At the foot of the picture.
  iconsAside: {
    position: 'absolute',
    right: SPACING.Xxs,
    bottom: '100%',
    alignItems: 'center',
    gap: SPACING.Xxs,
  },
  start: { alignSelf: 'center', marginVertical: SPACING.S },
  // Beside the picture.
  strip: { justifyContent: 'center', height: STRIP.size, marginLeft: STRIP.size + SPACING.Xxs },
});
