import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText, FONT_SIZE, ZaravovadiText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import type { Overlay } from '../engine/PlayerState';
import { usePlayer } from '../usePlayer';

const SHOWN_FOR = 3000;

/** Celebrates the end of a circuit or of a workout. */
export function GroupCompleteOverlay({ overlay }: { overlay: Overlay }) {
  const player = usePlayer();
  useEffect(() => {
    const timer = setTimeout(player.overlayShown, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [player]);

  return (
    <View style={styles.overlay}>
      <ZaravovadiText
        text={overlay.title}
        fontSize={FONT_SIZE.H1}
        color={PrimaryColour.White}
        uppercase
        textAlign="center"
      />
      <AppText text={overlay.subtitle} color={PrimaryColour.White} fontSize={FONT_SIZE.L} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.Xxs,
    padding: SPACING.M,
    backgroundColor: PrimaryColour.Midnight,
  },
});
