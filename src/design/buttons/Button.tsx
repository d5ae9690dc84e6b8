import { FONT_SIZE, type LETTER_SPACING } from '@/design/text';
import { ButtonLabel } from './ButtonLabel';
import { ButtonTouchable, type ButtonTouchableProps } from './ButtonTouchable';
import type { BUTTON_SIZE, BUTTON_TYPE } from './buttonNames';
import {
  buttonStyles,
  getButtonTypeTextColor,
  getStylesForButtonSize,
  getStylesForButtonType,
} from './buttonStyles';

export type ButtonProps = ButtonTouchableProps & {
  /** Shown in capitals, unless there are children. */
  label?: string;
  type?: BUTTON_TYPE;
  size?: BUTTON_SIZE;
  letterSpacing?: LETTER_SPACING;
  /** Keeps the wide padding at both sides. */
  hPadding?: boolean;
};

/** A filled pill. `style` places it, and cannot change its look. */
export function Button({
  label,
  type,
  size,
  letterSpacing,
  hPadding,
  style,
  children,
  ...props
}: ButtonProps) {
  const color = getButtonTypeTextColor(type, props.disabled);
  return (
    <ButtonTouchable
      {...props}
      color={color}
      buttonStyle={[
        style,
        buttonStyles.rounded,
        buttonStyles.common,
        buttonStyles.displayCenter,
        getStylesForButtonType(type),
        getStylesForButtonSize(size),
        props.disabled && buttonStyles.disabled,
        !hPadding && buttonStyles.narrow,
      ]}
    >
      {children ?? (
        <ButtonLabel
          text={label}
          fontSize={FONT_SIZE.M}
          letterSpacing={letterSpacing}
          color={color}
        />
      )}
    </ButtonTouchable>
  );
}
