/*
 * Lays the animations out in rows, so that ways of playing them can be compared side by side. The
 * same tick stands with playing off, with the defaults and with a part from 0 to 20, next to a
 * barbell that loops. The confetti comes last and is positioned absolutely over the whole page, so
 * it is drawn on top of the rows and takes no room among them.
 */
import { StyleSheet, View } from 'react-native';
import barbellLoading from '@/assets/animations/barbellLoading.json';
import completionTick from '@/assets/animations/completionTick.json';
import fallingConfetti from '@/assets/animations/fallingConfetti.json';
import finalChallenge from '@/assets/animations/finalChallenge.json';
import groupComplete from '@/assets/animations/groupComplete.json';
import workoutComplete from '@/assets/animations/workoutComplete.json';
import { PrimaryColour, SPACING } from '@/design/theme';
import { VectorAnimation } from '@/platform/VectorAnimation';

/** In motion they are seen with `--open`, or as rows of pictures that tools/assets/animations.ts makes. */
export const Page = () => (
  <View style={styles.page}>
    <View style={styles.row}>
      <VectorAnimation source={completionTick} playing={false} style={styles.small} />
      <VectorAnimation source={completionTick} style={styles.small} />
      <VectorAnimation source={completionTick} part={[0, 20]} style={styles.small} />
      <VectorAnimation source={barbellLoading} loop style={styles.middle} />
    </View>
    <View style={[styles.row, styles.dark]}>
      <VectorAnimation source={workoutComplete} style={styles.large} />
    </View>
    <View style={styles.row}>
      <VectorAnimation source={groupComplete} style={styles.large} />
    </View>
    <View style={styles.row}>
      <VectorAnimation source={finalChallenge} style={styles.large} />
    </View>
    <VectorAnimation source={fallingConfetti} loop fit="cover" style={StyleSheet.absoluteFill} />
  </View>
);

/**
 * The first row is the widest: three small squares and a middle one take 3 × 48 + 117 = 261, which
 * leaves 129 of the 390 of the gallery's phone for its three gaps. Larger squares may run over the
 * edge.
 */
const styles = StyleSheet.create({
  page: { gap: SPACING.Xxs, paddingVertical: SPACING.Xxs },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SPACING.Xxs },
  dark: { backgroundColor: PrimaryColour.Midnight },
  small: { width: 48, height: 48 },
  middle: { width: 117, height: 117 },
  large: { width: 195, height: 195 },
});
