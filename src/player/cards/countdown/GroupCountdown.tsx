import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { DeviceHeight, DeviceWidth } from '@/constants/appConstants';
import { ButtonText, WorkoutsText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { Touchable } from '@/design/Touchable';
import { AppText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { TextRuler } from '@/platform/TextRuler';
import type { CountdownCardModel } from '../../rules/DeckModel';
import { usePlayer } from '../../usePlayer';
import { UpNextLabel } from '../CardFrame';
import { between, CARD_HEIGHT, CARD_WIDTH, STRIP } from '../upNextGeometry';
import { dragOf, useCardPlace, useFade, useLying } from '../useCardPlace';
import { CountdownMessage } from './CountdownMessage';
import { TITLE_FACE, type TitleFit, TitleRuler } from './TitleRuler';

const ROOM = 0.85 * DeviceWidth;
/** Of the title on the strip. */
const SMALL = 26;
const SMALL_FACE = { ...TITLE_FACE, fontSize: SMALL };

/** Counts a later group in. As a strip it is white, and clears up while it grows. */
export function GroupCountdown({ card }: { card: CountdownCardModel }) {
  const player = usePlayer();
  const { slot, position, rest, pan } = useCardPlace();
  const isNext = slot === 'upNext';
  const lying = useLying();
  const content = useFade('content');
  const strip = useFade('strip');
  const [fit, setFit] = useState<TitleFit>({ size: 0, width: 40 });
  const [smallWidth, setSmallWidth] = useState(0);
  const [titleTop, setTitleTop] = useState(0);

  const paper = useAnimatedStyle(() => ({
    opacity: isNext ? between(dragOf(position.get(), rest), [-DeviceHeight, 0], [0, 1]) : 0,
  }));
  const title = useAnimatedStyle(() => {
    const drag = isNext ? dragOf(position.get(), rest) : -DeviceHeight;
    const follow = (full: number, small: number) =>
      between(drag, [-DeviceHeight, 0], [full, small]);
    return {
      fontSize: follow(fit.size, SMALL),
      top: follow(titleTop, STRIP.top + 4),
      // The text is centred in a box as wide as its longest line.
      left: follow((CARD_WIDTH - fit.width) / 2, STRIP.left - (fit.width - smallWidth) / 2),
      color: interpolateColor(
        drag,
        [-DeviceHeight, 0],
        [PrimaryColour.White, PrimaryColour.Midnight],
      ),
    };
  });

  return (
    <GestureDetector gesture={pan}>
      <Animated.View
        aria-hidden={isNext}
        pointerEvents={isNext ? 'none' : 'auto'}
        style={[styles.place, lying]}
      >
        <TitleRuler key={card.title} text={card.title} width={ROOM} onFit={setFit} />
        <TextRuler
          text={card.title}
          face={SMALL_FACE}
          width={CARD_WIDTH}
          onMeasure={({ width }) => setSmallWidth(width)}
        />
        <Animated.View style={[styles.paper, paper]} />
        <Animated.View style={[styles.content, content]}>
          <View style={styles.middle}>
            <AppText
              text={card.title}
              textAlign="center"
              aria-hidden
              onLayout={({ nativeEvent: { layout } }) => setTitleTop(layout.y)}
              style={[styles.roomForTitle, { fontSize: fit.size }]}
            />
            <Touchable disabled={!card.canTap} onPress={player.finishCountdown}>
              <AppText
                text={card.count}
                color={PrimaryColour.White}
                textAlign="center"
                style={styles.count}
              />
            </Touchable>
            <CountdownMessage
              card={card}
              greeting={WorkoutsText.GOOD_LUCK}
              nameColour={PrimaryColour.WarmYellow}
            />
          </View>
        </Animated.View>
        <Animated.View style={[styles.label, strip]}>
          <UpNextLabel />
        </Animated.View>
        <Animated.Text
          testID={isNext ? `Next ${card.title}` : undefined}
          style={[styles.title, { width: fit.width + 2, opacity: fit.size ? 1 : 0 }, title]}
        >
          {card.title}
        </Animated.Text>
        {!isNext && (card.canGoBack || card.skipLabel) && (
          <View style={styles.buttons}>
            {card.canGoBack && (
              <Button
                label={ButtonText.BACK}
                size={BUTTON_SIZE.Large}
                onPress={player.leaveCountdown}
                style={styles.button}
              />
            )}
            {card.skipLabel && (
              <Button
                label={card.skipLabel}
                type={BUTTON_TYPE.Secondary}
                size={BUTTON_SIZE.Large}
                onPress={player.skipCountdown}
                style={styles.button}
              />
            )}
          </View>
        )}
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 10, right: 10 },
  paper: { ...StyleSheet.absoluteFill, borderRadius: 16, backgroundColor: PrimaryColour.White },
  content: { position: 'absolute', top: 0, left: 0, right: 0, height: CARD_HEIGHT },
  middle: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  // The title itself lies over the card, and moves there.
  roomForTitle: { ...TITLE_FACE, maxWidth: ROOM, opacity: 0 },
  count: { ...TITLE_FACE, fontSize: 150 },
  label: { position: 'absolute', top: STRIP.labelTop, left: STRIP.left },
  title: { position: 'absolute', ...TITLE_FACE, textAlign: 'center' },
  buttons: {
    position: 'absolute',
    bottom: -90,
    left: 0,
    right: 0,
    flexDirection: 'row',
    gap: SPACING.Xxs,
  },
  button: { flex: 1 },
});
