import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import fallingConfetti from '@/assets/animations/fallingConfetti.json';
import finalChallenge from '@/assets/animations/finalChallenge.json';
import { DeviceWidth } from '@/constants/appConstants';
import { ButtonText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour, SPACING } from '@/design/theme';
import { VectorAnimation } from '@/platform/VectorAnimation';

/** Celebrates the last workout of a competition, for as long as the member likes. */
export function FinalChallengeCompleteView({ onCloseAnimation }: { onCloseAnimation: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <View pointerEvents="box-none" style={styles.view}>
      <VectorAnimation source={finalChallenge} style={styles.trophy} />
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <VectorAnimation
          source={fallingConfetti}
          loop
          fit="cover"
          style={StyleSheet.absoluteFill}
        />
      </View>
      <Touchable
        aria-label={ButtonText.CLOSE}
        hitSlop={10}
        onPress={onCloseAnimation}
        style={[styles.close, { top: top + SPACING.Xs }]}
      >
        <SvgIcons type={ICON_TYPE.CloseIcon} size={ICON_SIZE.S} fill={PrimaryColour.Midnight} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  view: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PrimaryColour.White,
  },
  trophy: { width: DeviceWidth, height: DeviceWidth },
  close: {
    position: 'absolute',
    right: SPACING.Xs,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 20,
    borderColor: PrimaryColour.Midnight,
  },
});
