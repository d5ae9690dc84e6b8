import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeviceWidth } from '@/constants/appConstants';
import { ButtonText, PlayerText } from '@/constants/texts';
import { BUTTON_SIZE, ButtonHollow } from '@/design/buttons';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { em } from '@/helpers/em';
import type { CountdownCardModel } from '../../rules/DeckModel';
import { usePlayer } from '../../usePlayer';
import { CountdownMessage } from './CountdownMessage';
import { TITLE_FACE, type TitleFit, TitleRuler } from './TitleRuler';

const ROOM = DeviceWidth - em(2);

/** The countdown before the workout. It covers the whole player. */
export function InitialCountDown({ card }: { card: CountdownCardModel }) {
  const player = usePlayer();
  const { bottom, top } = useSafeAreaInsets();
  const [fit, setFit] = useState<TitleFit>();

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom + SPACING.S }]}>
      <TitleRuler key={card.title} text={card.title} width={ROOM} onFit={setFit} />
      <View style={styles.middle}>
        <AppText
          text={card.title}
          color={PrimaryColour.White}
          textAlign="center"
          accessibilityRole="header"
          style={[styles.title, fit ? { fontSize: fit.size } : styles.unseen]}
        />
        <Touchable
          testID="initialCountDown"
          disabled={!card.canTap}
          onPress={player.finishCountdown}
        >
          <AppText
            text={card.count}
            color={PrimaryColour.WarmYellow}
            textAlign="center"
            style={styles.count}
          />
        </Touchable>
        <CountdownMessage
          card={card}
          greeting={PlayerText.GOOD_LUCK}
          nameColour={PrimaryColour.White}
          nameSize={FONT_SIZE.Mh2}
        />
      </View>
      <View style={styles.buttons}>
        {card.canGoBack && (
          <CountdownButton label={ButtonText.BACK} onPress={player.leaveCountdown} />
        )}
        {card.skipLabel && (
          <CountdownButton label={card.skipLabel} onPress={player.skipCountdown} />
        )}
      </View>
    </View>
  );
}

const CountdownButton = (props: { label: string; onPress: () => void }) => (
  <ButtonHollow {...props} selected size={BUTTON_SIZE.Large} style={styles.button} />
);

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: PrimaryColour.Midnight },
  middle: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  title: { ...TITLE_FACE, maxWidth: ROOM },
  unseen: { opacity: 0 },
  count: { ...TITLE_FACE, fontSize: 190 },
  buttons: { flexDirection: 'row', gap: SPACING.Xxs, height: 50, marginHorizontal: SPACING.Xs },
  button: { flex: 1 },
});
