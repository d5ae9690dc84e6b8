import { StyleSheet } from 'react-native';
import { ProgressRing } from '@/components/small/ProgressRing';
import { AppText, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour } from '@/design/theme';
import type { RestCardModel } from '../../rules/DeckModel';
import { useShownSeconds } from '../../usePlayer';
import { DIGITS, RING, restText } from './restText';

/** Empties as the rest runs. Only this follows the seconds. */
export function RestRing({ card: { timing, digits } }: { card: RestCardModel }) {
  const left = useShownSeconds(timing);
  return (
    <ProgressRing
      size={RING}
      width={10}
      fill={(left / (timing.total || 1)) * 100}
      tintColor={PrimaryColour.ActiveBlue}
      backgroundColor={GraysColour.LighterGray}
    >
      <AppText text={restText(digits, left)} weight={WEIGHT.Bold} style={styles.digits} />
    </ProgressRing>
  );
}

const styles = StyleSheet.create({ digits: { fontSize: RING * DIGITS } });
