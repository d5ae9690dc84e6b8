import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { PrimaryColour } from '@/design/theme';
import { getGradientStyleForType } from '@/design/workoutTypeColours';
import { Gradient } from '../Gradient';
import { Touchable } from '../Touchable';

export type CheckboxProps = {
  value?: boolean;
  toggle?: () => void;
  disabled?: boolean;
  roundedSquare?: boolean;
  /** The type of workout whose colour fills the rounded square. */
  workoutColor?: string | null;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
};

const tick = (fill: string) => (
  <SvgIcons type={ICON_TYPE.Tick} width={10} height={10} fill={fill} />
);

const backdrop = ({ disabled, value }: CheckboxProps) => {
  if (disabled) return Styles.checkboxBackdropDisabled;
  return value ? Styles.checkboxBackdropActive : Styles.checkboxBackdrop;
};

export function Checkbox(props: CheckboxProps) {
  const { value = false, toggle, disabled, roundedSquare, workoutColor, style } = props;

  const box = roundedSquare ? (
    <Gradient
      direction="vertical"
      colors={getGradientStyleForType(workoutColor)}
      style={Styles.checkboxRoundedSquare}
    >
      {/* White would not show on the pale colours of workouts. */}
      {value && tick(PrimaryColour.Midnight)}
    </Gradient>
  ) : (
    <View style={backdrop(props)}>{value && !disabled && tick(PrimaryColour.White)}</View>
  );

  if (!toggle) return <View style={style}>{box}</View>;
  return (
    <Touchable
      role="checkbox"
      aria-label={props['aria-label']}
      aria-checked={value}
      disabled={disabled}
      onPress={toggle}
      hitSlop={12}
      style={style}
    >
      {box}
    </Touchable>
  );
}
