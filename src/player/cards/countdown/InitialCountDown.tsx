import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeviceWidth } from '@/constants/appConstants';
import { ButtonText, PlayerText } from '@/constants/texts';
import { BUTTON_SIZE, ButtonHollow } from '@/design/buttons';
import { FONT_SIZE } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { em } from '@/helpers/em';
import type { CountdownCardModel } from '../../rules/DeckModel';
import { usePlayer } from '../../usePlayer';
import { CountdownBody } from './CountdownBody';

/** The countdown before the workout. It covers the whole player. */
export function InitialCountDown({ card }: { card: CountdownCardModel }) {
  const player = usePlayer();
  const { bottom, top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom + SPACING.S }]}>
      <CountdownBody
        card={card}
        width={DeviceWidth - em(2)}
        count={{ testID: 'initialCountDown', size: 190, color: PrimaryColour.WarmYellow }}
        greeting={PlayerText.GOOD_LUCK}
        // A long name has no room in large letters on a narrow phone.
        name={{
          size: card.firstName.length > 9 ? FONT_SIZE.H2 : FONT_SIZE.Mh2,
          color: PrimaryColour.White,
        }}
      />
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
  buttons: { flexDirection: 'row', gap: SPACING.Xxs, height: 50, marginHorizontal: SPACING.Xs },
  button: { flex: 1 },
});
