import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ButtonText, PlayerText, WorkoutsText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { SPACING } from '@/design/theme';
import { secondsLeft } from '../../rules/clocks';
import type { RestCardModel } from '../../rules/DeckModel';
import { usePlayer } from '../../usePlayer';
import { CardFrame, StripTitle } from '../CardFrame';
import { CardHeading } from '../CardHeading';
import { CardWeightTrackerIcon } from '../cardIcons';
import { IS_LOW, STRIP } from '../upNextGeometry';
import { useCardPlace, useFade, useTestIDs } from '../useCardPlace';
import { GrowingRing } from './GrowingRing';
import { RestRing } from './RestRing';
import { RING } from './restText';

/** A rest: the one that runs, or the next. */
export const RestCard = memo(function RestCard({ card }: { card: RestCardModel }) {
  const player = usePlayer();
  const isNext = useCardPlace().slot === 'upNext';
  const controls = useFade('controls');
  const [ringTop, setRingTop] = useState(0);

  return (
    <CardFrame
      testID={card.testID}
      strip={
        <View style={styles.strip}>
          <StripTitle text={WorkoutsText.REST} />
        </View>
      }
      overlay={isNext && <GrowingRing card={card} fullTop={ringTop} />}
    >
      <CardHeading
        name={card.name}
        summary={card.summary}
        progress={card.progress}
        onMinimise={card.canMinimise ? player.minimise : undefined}
      />
      <View
        style={styles.room}
        onLayout={({ nativeEvent: { layout } }) =>
          setRingTop(layout.y + (layout.height - RING) / 2)
        }
      >
        {!isNext && <RestRing card={card} />}
      </View>
      <Animated.View style={controls}>
        <View style={IS_LOW ? styles.iconAside : styles.icon}>
          <CardWeightTrackerIcon
            show={card.canLog}
            isUsingSavedWorkouts={card.isOffline}
            onPress={() => player.open('weightTracker')}
          />
        </View>
        <RestButtons card={card} />
      </Animated.View>
    </CardFrame>
  );
});

function RestButtons({ card: { footer, timing } }: { card: RestCardModel }) {
  const player = usePlayer();
  const nameFor = useTestIDs();
  if (footer.kind === 'pause') {
    const pause = () => {
      const left = secondsLeft(timing.clock, timing.until ?? 0, player.now());
      player.pause();
      player.track('Rest Paused', { 'Time Left On Timer': left });
    };
    return (
      <View style={styles.buttons}>
        <Button label={PlayerText.PAUSE} size={BUTTON_SIZE.Large} onPress={pause} hPadding />
      </View>
    );
  }
  return (
    <View style={styles.buttons}>
      {footer.canGoBack && (
        <Button
          label={ButtonText.GO_BACK}
          type={BUTTON_TYPE.Secondary}
          size={BUTTON_SIZE.Large}
          onPress={() => player.back()}
          style={styles.button}
        />
      )}
      <Button
        testID={nameFor('skipRestBtn')}
        label={footer.label}
        size={BUTTON_SIZE.Large}
        onPress={player.skipRest}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Beside the ring.
  strip: { marginLeft: STRIP.size + SPACING.Xxs },
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { alignItems: 'center' },
  iconAside: { position: 'absolute', right: SPACING.Xxs, bottom: '100%' },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: SPACING.Xxs,
    marginTop: SPACING.Xs,
    marginBottom: SPACING.S,
    marginHorizontal: SPACING.Xs,
  },
  button: { flex: 1 },
});
