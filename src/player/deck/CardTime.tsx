import { StyleSheet } from 'react-native';
import { AppText, WEIGHT } from '@/design/text';
import { PrimaryColour, SecondaryColour } from '@/design/theme';
import { Format } from '@/helpers/durations';
import type { HeaderTime } from '../rules/DeckModel';
import { useShownSeconds } from '../usePlayer';

type CardTimeProps = { time: HeaderTime; color: string; size: number };

/** The time that runs, second by second. When it has reached that of the set, it says so. */
export function CardTime({ time: { timing, completeAt }, color, size }: CardTimeProps) {
  const seconds = useShownSeconds(timing);
  const isComplete = completeAt !== null && seconds >= completeAt;
  return (
    <AppText
      text={Format.timeForDisplay(seconds)}
      weight={WEIGHT.Bold}
      color={color}
      style={[styles.digits, { fontSize: size }, isComplete && styles.complete]}
    />
  );
}

const styles = StyleSheet.create({
  digits: { fontVariant: ['tabular-nums'] },
  complete: {
    paddingHorizontal: 10,
    borderRadius: 20,
    overflow: 'hidden',
    color: PrimaryColour.Midnight,
    backgroundColor: SecondaryColour.Turquoise,
  },
});
