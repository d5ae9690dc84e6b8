/*
 * Draws the eye that switches a hidden text. It holds no state: the parent passes isMasked and
 * changes it in onPress, and the label and colour follow.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Touchable } from '@/design/Touchable';
import { useTheme } from '@/design/theme';

type RevealButtonProps = {
  isMasked: boolean;
  onPress: () => void;
  /**
   * The default of 24 also applies when undefined is passed, as PasswordField does without an
   * eyeSize.
   */
  size?: number;
  /**
   * The colour while the text is hidden; once it is revealed, the theme's active blue takes over.
   */
  maskedColor: string;
  style?: StyleProp<ViewStyle>;
};

/** The eye beside a hidden text. */
export function RevealButton({
  isMasked,
  onPress,
  size = 24,
  maskedColor,
  style,
}: RevealButtonProps) {
  const { ActiveBlue } = useTheme().COLOUR.Primary;
  return (
    <Touchable
      aria-label={isMasked ? 'Show password' : 'Hide password'}
      hitSlop={10}
      onPress={onPress}
      style={style}
    >
      <SvgIcons
        type={ICON_TYPE.View}
        width={size}
        height={size}
        fill={isMasked ? maskedColor : ActiveBlue}
      />
    </Touchable>
  );
}
