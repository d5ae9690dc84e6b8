import { type ICON_SIZE, type ICON_TYPE, iconLabel, SvgIcons } from '@/design/icons';
import { PrimaryColour } from '@/design/theme';
import { ButtonTouchable, type ButtonTouchableProps } from './ButtonTouchable';
import { type BUTTON_SIZE, BUTTON_TYPE } from './buttonNames';
import { buttonStyles, getStylesForButtonSize } from './buttonStyles';

export type ButtonIconCircleProps = Omit<ButtonTouchableProps, 'children'> & {
  icon: ICON_TYPE;
  iconSize?: ICON_SIZE;
  iconColor?: string;
  type?: BUTTON_TYPE;
  size?: BUTTON_SIZE;
  backgroundColor?: string;
};

/** A round button that shows only an icon. Screen readers name it after the icon, unless it has an `aria-label`. */
export function ButtonIconCircle({
  icon,
  iconSize,
  iconColor = PrimaryColour.White,
  type = BUTTON_TYPE.Primary,
  size,
  backgroundColor,
  style,
  ...props
}: ButtonIconCircleProps) {
  const ownColour =
    type === BUTTON_TYPE.Primary ? PrimaryColour.ActiveBlue : PrimaryColour.FireOrange;
  return (
    <ButtonTouchable
      aria-label={iconLabel(icon)}
      {...props}
      color={iconColor}
      buttonStyle={[
        style,
        buttonStyles.displayCenter,
        buttonStyles.rounded,
        getStylesForButtonSize(size, true),
        { backgroundColor: backgroundColor ?? ownColour },
        props.disabled && { opacity: 0.5 },
      ]}
    >
      <SvgIcons type={icon} size={iconSize} fill={iconColor} />
    </ButtonTouchable>
  );
}
