import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { BackArrowIcon } from '@/components/icons';
import { DeviceHeight } from '@/constants/appConstants';
import { ButtonText, PlayerText, WorkoutsText } from '@/constants/texts';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT, ZaravovadiText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { em } from '@/helpers/em';
import { useFittedText } from '@/platform/useFittedText';
import { between } from '../cards/upNextGeometry';
import { type CardPlace, dragOf } from '../cards/useCardPlace';
import type { DeckModel, HeaderModel } from '../rules/DeckModel';
import { usePlayer } from '../usePlayer';
import { CardTime } from './CardTime';
import { headerStays } from './headerStays';

/** To be read from where she trains. */
const DIGITS = em(3);

/** After such a way it has faded out. */
const FADED = DeviceHeight / 8;

type DeckHeaderProps = Pick<CardPlace, 'position' | 'rest'> & {
  deck: DeckModel;
  top: number;
  height: number;
};

/** Says where in the workout she is, and how much time is left or has passed. */
export function DeckHeader({ deck, position, rest, top, height }: DeckHeaderProps) {
  const forwardOpacity = headerStays(deck, 'forward') ? 1 : 0;
  const backOpacity = headerStays(deck, 'back') ? 1 : 0;
  const fading = useAnimatedStyle(() => ({
    opacity:
      between(dragOf(position.get(), rest), [-FADED, 0], [forwardOpacity, 1]) *
      between(dragOf(position.get(), rest), [0, FADED], [1, backOpacity]),
  }));
  return (
    <Animated.View style={[styles.header, { top, height }, fading]}>
      {deck.header && <HeaderRow header={deck.header} />}
    </Animated.View>
  );
}

function HeaderRow({ header }: { header: HeaderModel }) {
  const { closeQuitCard } = usePlayer();
  switch (header.kind) {
    case 'quit':
      return (
        <Touchable onPress={closeQuitCard} hitSlop={12} style={styles.back}>
          <BackArrowIcon fill={PrimaryColour.White} />
          <AppText text={ButtonText.BACK} color={PrimaryColour.White} weight={WEIGHT.SemiBold} />
        </Touchable>
      );
    case 'rest':
      return <Titled title={WorkoutsText.TAKE_A_REST} time={header.time} />;
    case 'paused':
      return <Titled title={PlayerText.PAUSED} time={header.time} />;
    case 'group':
      return (
        <Titled title={header.title} time={header.time}>
          <AppText
            text={header.subtitle}
            fontSize={FONT_SIZE.S}
            weight={WEIGHT.SemiBold}
            color={PrimaryColour.White}
          />
        </Titled>
      );
  }
}

type TitledProps = Pick<Extract<HeaderModel, { title: string }>, 'title' | 'time'> & {
  children?: ReactNode;
};

const Titled = ({ title, time, children }: TitledProps) => (
  <>
    <View style={styles.title}>
      <Title text={title} />
      {children}
    </View>
    {time && <CardTime time={time} color={PrimaryColour.White} size={DIGITS} />}
  </>
);

function Title({ text }: { text: string }) {
  const { style, ...fitted } = useFittedText();
  return (
    <ZaravovadiText
      text={text}
      fontSize={FONT_SIZE.L}
      uppercase
      numberOfLines={1}
      color={PrimaryColour.White}
      {...fitted}
      style={style}
    />
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    left: SPACING.S,
    right: SPACING.S,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxs,
  },
  title: { flex: 1, gap: 2 },
  back: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xxxs },
});
