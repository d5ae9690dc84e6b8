import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Gradient } from '@/design/Gradient';
import { PrimaryColour, SecondaryColour } from '@/design/theme';

/** Deeper behind the white texts at the top. */
const COLOURS = [SecondaryColour.MidBlue, PrimaryColour.ActiveBlue] as const;

/** What the white cards lie on. For a countdown it turns dark, so that the colours of its texts stand out. */
export const DeckBackground = ({ isDark = false }: { isDark?: boolean }) => (
  <>
    <Gradient direction="vertical" colors={COLOURS} style={StyleSheet.absoluteFill} />
    {isDark && <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.dark} />}
  </>
);

const styles = StyleSheet.create({
  dark: { ...StyleSheet.absoluteFill, backgroundColor: PrimaryColour.Midnight },
});
