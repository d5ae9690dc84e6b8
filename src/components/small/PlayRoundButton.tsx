import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import { ICON_SIZE, ICON_TYPE, iconLabel, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour } from '@/design/theme';

type PlayRoundButtonProps = {
  onPress: () => void;
  /** The diameter. */
  size: number;
};

/** Plays a video. It lies on a picture, which shines through it. */
export const PlayRoundButton = ({ onPress, size }: PlayRoundButtonProps) => (
  <Touchable
    aria-label={iconLabel(ICON_TYPE.Play)}
    onPress={onPress}
    style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}
  >
    {/* Browsers blur the whole square unless the glass is round itself. */}
    <BlurView tint="dark" style={[styles.glass, { borderRadius: size / 2 }]}>
      <SvgIcons type={ICON_TYPE.Play} size={ICON_SIZE.S} fill={PrimaryColour.White} />
    </BlurView>
  </Touchable>
);

const styles = StyleSheet.create({
  circle: { overflow: 'hidden', borderWidth: 1, borderColor: PrimaryColour.White },
  glass: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
