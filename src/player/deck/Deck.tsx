import { type ComponentType, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeviceHeight } from '@/constants/appConstants';
import { ButtonText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { SPACING } from '@/design/theme';
import { cardViews } from '../cards/cardViews';
import { CARD_HEIGHT, type Slot } from '../cards/upNextGeometry';
import { type CardPlace, CardPlaceContext } from '../cards/useCardPlace';
import type { Card, DeckModel } from '../rules/DeckModel';
import { usePlayer } from '../usePlayer';
import { DeckBackground } from './DeckBackground';
import { DeckHeader } from './DeckHeader';
import { useDeckDrag } from './useDeckDrag';
import type { DeckMotion } from './useDeckMotion';
import { useNewCard } from './useNewCard';

/** Of the header, at least. */
const HEADER_HEIGHT = 64;
const STILL = { back: false, forward: false };

/** The cards of a running workout: the one before, the one in the middle, and the next. */
export function Deck({ deck, motion }: { deck: DeckModel; motion: DeckMotion }) {
  const player = usePlayer();
  const rest = useSyncExternalStore(motion.subscribe, motion.getPlace);
  const { top: inset, bottom: foot } = useSafeAreaInsets();
  const [height, setHeight] = useState(DeviceHeight);
  const top = Math.max(inset + HEADER_HEIGHT, DeviceHeight / 9.4);
  const { position, entrance } = motion;
  useNewCard(deck.cover ?? deck.current, rest);

  /** A card keeps its place while the deck goes on, so what has grown from the strip is already there. */
  const lay = (slot: Slot, card: Card | null, place: number) =>
    card && (
      <LaidCard
        key={`${card.kind} ${place}`}
        card={card}
        motion={motion}
        drag={slot === 'current' ? deck.drag : STILL}
        place={{
          slot,
          position,
          rest,
          entrance,
          size: { height, top, foot },
          isShown: deck.showsUpNext && !(card.kind === 'countdown' && card.isHidden),
        }}
      />
    );

  return (
    <View
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <DeckBackground isDark={deck.current?.kind === 'countdown'} />
      <DeckHeader deck={deck} position={position} rest={rest} top={inset} height={top - inset} />
      {[
        lay('previous', deck.previous, rest - 1),
        lay('current', deck.cover ?? deck.current, rest),
        lay('upNext', deck.upNext, rest + 1),
      ]}
      {deck.backButton && (
        <View style={[styles.back, { top: top + CARD_HEIGHT + SPACING.Xs }]}>
          <Button
            testID="backToWipBtn"
            label={ButtonText.BACK}
            type={BUTTON_TYPE.Secondary}
            size={BUTTON_SIZE.Large}
            style={styles.button}
            onPress={deck.cover ? player.closeCover : player.leavePreview}
          />
        </View>
      )}
    </View>
  );
}

type LaidCardProps = {
  card: Card;
  place: Omit<CardPlace, 'pan'>;
  motion: DeckMotion;
  drag: DeckModel['drag'];
};

function LaidCard({ card, place, motion, drag }: LaidCardProps) {
  const pan = useDeckDrag(motion, place, drag);
  // Each kind has its own view, which TypeScript can't follow here.
  const CardView = cardViews[card.kind] as ComponentType<{ card: Card }>;
  return (
    <CardPlaceContext value={{ ...place, pan }}>
      <CardView card={card} />
    </CardPlaceContext>
  );
}

const styles = StyleSheet.create({
  back: { position: 'absolute', alignSelf: 'center' },
  button: { width: 200 },
});
