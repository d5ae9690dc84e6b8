export { Button, type ButtonProps } from './Button';
export { ButtonHollow, type ButtonHollowProps } from './ButtonHollow';
export { ButtonHollowIcon, type ButtonHollowIconProps } from './ButtonHollowIcon';
export { ButtonIconCircle, type ButtonIconCircleProps } from './ButtonIconCircle';
export { BUTTON_SIZE, BUTTON_TYPE } from './buttonNames';
