import type { FONT_SIZE, LETTER_SPACING } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import { ButtonLabel } from './ButtonLabel';
import { ButtonTouchable, type ButtonTouchableProps } from './ButtonTouchable';
import type { BUTTON_SIZE } from './buttonNames';
import { buttonStyles, getStylesForButtonSize } from './buttonStyles';

export type ButtonHollowProps = ButtonTouchableProps & {
  /** Shown in capitals, unless there are children. */
  label?: string;
  size?: BUTTON_SIZE;
  selected?: boolean;
  selectedFill?: string;
  outlineColor?: string;
  textColor?: string;
  fontSize?: FONT_SIZE;
  letterSpacing?: LETTER_SPACING;
  /** Keeps the wide padding at both sides. */
  hPadding?: boolean;
};

/** An outlined pill, filled while it is selected. */
export function ButtonHollow({
  label,
  size,
  selected,
  selectedFill = PrimaryColour.Midnight,
  outlineColor = PrimaryColour.ActiveBlue,
  textColor = outlineColor,
  fontSize,
  letterSpacing,
  hPadding,
  style,
  children,
  ...props
}: ButtonHollowProps) {
  return (
    <ButtonTouchable
      {...props}
      aria-selected={selected}
      color={textColor}
      buttonStyle={[
        style,
        buttonStyles.rounded,
        buttonStyles.common,
        buttonStyles.displayCenter,
        getStylesForButtonSize(size),
        !hPadding && buttonStyles.narrow,
        buttonStyles.bordered,
        {
          borderColor: outlineColor,
          backgroundColor: selected ? selectedFill : PrimaryColour.White,
        },
      ]}
    >
      {children ?? (
        <ButtonLabel
          text={label}
          fontSize={fontSize}
          letterSpacing={letterSpacing}
          color={textColor}
        />
      )}
    </ButtonTouchable>
  );
}
