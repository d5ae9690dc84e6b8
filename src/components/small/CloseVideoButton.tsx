import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour } from '@/design/theme';

type CloseVideoButtonProps = {
  onPress: () => void;
  disabled?: boolean;
  /** For a video on a dark ground. */
  isLight?: boolean;
};

/** Closes a video that fills the screen. It lies in the corner over it. */
export function CloseVideoButton({ onPress, disabled, isLight = false }: CloseVideoButtonProps) {
  const { top, right } = useSafeAreaInsets();
  return (
    <Touchable
      aria-label={ButtonText.CLOSE}
      disabled={disabled}
      hitSlop={12}
      onPress={onPress}
      style={[
        styles.disc,
        isLight && styles.light,
        { top: Math.max(30, top), right: Math.max(10, right) },
      ]}
    >
      <SvgIcons type={ICON_TYPE.CloseIcon} size={ICON_SIZE.S} fill={PrimaryColour.White} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  light: { backgroundColor: 'rgba(255, 255, 255, 0.2)' },
});
