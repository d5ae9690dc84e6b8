import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { DeviceWidth } from '@/constants/appConstants';
import { H3 } from '@/design/legacy';
import { PrimaryColour, SPACING } from '@/design/theme';
import { ProgressRing } from './ProgressRing';

type LoadingInterstitialProps = { route: { params?: { text?: string } } };

/** A screen that says what the app is busy with. Links open it too, with any text, so back leads out of it. */
export function LoadingInterstitial({ route }: LoadingInterstitialProps) {
  const text = route.params?.text;
  return (
    <View style={styles.screen}>
      <TurningRing />
      {text && <H3 style={styles.text}>{text}</H3>}
    </View>
  );
}

function TurningRing() {
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1200,
        easing: Easing.inOut(Easing.cubic),
        useNativeDriver: Platform.OS !== 'web',
        isInteraction: false,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View role="progressbar" aria-label="Loading" style={{ transform: [{ rotate }] }}>
      <ProgressRing
        size={0.3 * DeviceWidth}
        width={8}
        fill={30}
        tintColor={PrimaryColour.ActiveBlue}
        backgroundColor={PrimaryColour.IceBlue}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: SPACING.M,
    gap: SPACING.M,
    backgroundColor: PrimaryColour.White,
  },
  text: { textAlign: 'center' },
});
