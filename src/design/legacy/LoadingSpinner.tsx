/*
 * Shows the logo in a given colour and fades it in and out while the component is mounted.
 * `fadeTo` builds both halves of the pulse on one shared opacity value, and an effect starts the
 * loop and stops it on unmounting.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, type StyleProp, type ViewStyle } from 'react-native';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { Flex } from './layout';

type LoadingSpinnerProps = {
  /** Colour channels from 0 to 1. */
  r?: number;
  g?: number;
  b?: number;
  style?: StyleProp<ViewStyle>;
  logoStyle?: StyleProp<ViewStyle>;
};

const fadeTo = (opacity: Animated.Value, toValue: number) =>
  Animated.timing(opacity, {
    toValue,
    duration: 600,
    easing: Easing.inOut(Easing.ease),
    useNativeDriver: Platform.OS !== 'web',
    isInteraction: false,
  });

/** The logo, which comes and goes for as long as something loads. */
export function LoadingSpinner({
  r = 0,
  g = 0.7647,
  b = 0.8431,
  style,
  logoStyle = Styles.loadingAppLogo,
}: LoadingSpinnerProps) {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // A round takes 1533 ms: 600 to appear, 300 in full view, 600 to vanish and 33 hidden.
    const pulse = Animated.loop(
      Animated.sequence([
        fadeTo(opacity, 1),
        Animated.delay(300),
        fadeTo(opacity, 0),
        Animated.delay(33),
      ]),
    );
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);

  // Channels above 1 are cut to 1 before scaling. The defaults give rgb(0,195,215).
  const fill = `rgb(${[r, g, b].map((channel) => Math.round(Math.min(channel, 1) * 255))})`;

  return (
    <Flex
      role="progressbar"
      aria-label="Loading"
      style={[Styles.alignCenter, Styles.justifyCenter, style]}
    >
      <Animated.View style={[logoStyle, { opacity }]}>
        <SvgIcons type={ICON_TYPE.IconLogo} width="100%" height="100%" fill={fill} />
      </Animated.View>
    </Flex>
  );
}
