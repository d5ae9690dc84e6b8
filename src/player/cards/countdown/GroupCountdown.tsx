import { StyleSheet } from 'react-native';
import { DeviceWidth } from '@/constants/appConstants';
import { ButtonText, WorkoutsText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button, ButtonHollow } from '@/design/buttons';
import { PrimaryColour } from '@/design/theme';
import type { CountdownCardModel } from '../../rules/DeckModel';
import { usePlayer } from '../../usePlayer';
import { CardFrame, StripTitle } from '../CardFrame';
import { CountdownBody } from './CountdownBody';

/** Counts a later group in. */
export function GroupCountdown({ card }: { card: CountdownCardModel }) {
  const player = usePlayer();
  return (
    <CardFrame
      isClear
      strip={<StripTitle testID={`Next ${card.title}`} text={card.title} />}
      footer={
        <>
          {card.canGoBack && (
            <ButtonHollow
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
        </>
      }
    >
      <CountdownBody
        card={card}
        width={0.85 * DeviceWidth}
        count={{ size: 150, color: PrimaryColour.White }}
        greeting={WorkoutsText.GOOD_LUCK}
        name={{ color: PrimaryColour.WarmYellow }}
      />
    </CardFrame>
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
