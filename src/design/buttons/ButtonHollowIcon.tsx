import { type ICON_TYPE, SvgIcons } from '@/design/icons';
import { PrimaryColour } from '@/design/theme';
import { ButtonLabel } from './ButtonLabel';
import { ButtonTouchable, type ButtonTouchableProps } from './ButtonTouchable';
import type { BUTTON_SIZE } from './buttonNames';
import { buttonStyles, getStylesForButtonSize } from './buttonStyles';

export type ButtonHollowIconProps = Omit<ButtonTouchableProps, 'children'> & {
  label: string;
  icon?: ICON_TYPE;
  iconColor?: string;
  size?: BUTTON_SIZE;
  selected?: boolean;
  selectedFill?: string;
  outlineColor?: string;
};

/** An outlined pill with an icon before its label. The one that is selected cannot be pressed. */
export function ButtonHollowIcon({
  label,
  icon,
  iconColor = PrimaryColour.ActiveBlue,
  size,
  selected,
  selectedFill = PrimaryColour.Midnight,
  outlineColor = PrimaryColour.ActiveBlue,
  disabled,
  style,
  ...props
}: ButtonHollowIconProps) {
  const textColor = selected ? PrimaryColour.White : selectedFill;
  return (
    <ButtonTouchable
      {...props}
      disabled={disabled || selected}
      aria-selected={selected}
      color={textColor}
      buttonStyle={[
        style,
        buttonStyles.rounded,
        buttonStyles.common,
        !selected && [buttonStyles.bordered, { borderColor: outlineColor }],
        buttonStyles.flexRow,
        buttonStyles.alignCenter,
        getStylesForButtonSize(size),
        { backgroundColor: selected ? selectedFill : PrimaryColour.White },
      ]}
    >
      {icon && <SvgIcons type={icon} fill={iconColor} />}
      <ButtonLabel text={label} color={textColor} style={{ marginLeft: 15 }} />
    </ButtonTouchable>
  );
}
