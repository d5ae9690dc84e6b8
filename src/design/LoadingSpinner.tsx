import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ICON_TYPE, SvgIcons } from './icons';
import { Flex } from './legacy/layout';
import { Pulse } from './legacy/Pulse';
import { images } from './styles/fragments/images';

type LoadingSpinnerProps = {
  /** Colour channels from 0 to 1. */
  r?: number;
  g?: number;
  b?: number;
  style?: StyleProp<ViewStyle>;
  logoStyle?: StyleProp<ViewStyle>;
};

/** The logo, which comes and goes for as long as something loads. */
export function LoadingSpinner({
  r = 0,
  g = 0.7647,
  b = 0.8431,
  style,
  logoStyle = images.loadingAppLogo,
}: LoadingSpinnerProps) {
  const fill = `rgb(${[r, g, b].map((channel) => Math.round(Math.min(channel, 1) * 255))})`;

  return (
    <Flex role="progressbar" aria-label="Loading" style={[styles.centred, style]}>
      <Pulse style={logoStyle}>
        <SvgIcons type={ICON_TYPE.IconLogo} width="100%" height="100%" fill={fill} />
      </Pulse>
    </Flex>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', alignSelf: 'center', justifyContent: 'center' },
});
