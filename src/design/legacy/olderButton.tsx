import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { BaseText } from '@/design/text/BaseText';
import { getGradientStyleForType } from '@/design/workoutTypeColours';
import { Gradient, type GradientProps } from '../Gradient';
import { Touchable, type TouchableProps } from '../Touchable';

export type OlderButtonProps = TouchableProps & {
  buttonText?: string;
  textStyle?: StyleProp<TextStyle>;
  /** The type of workout whose colour a gradient takes in place of the brand's blue. */
  workoutColor?: string | null;
  /** Shows that what the press has started still goes on; a further press does nothing. */
  busy?: boolean;
};

type Look = {
  box: StyleProp<ViewStyle>;
  label?: StyleProp<TextStyle>;
  gradient?: GradientProps['direction'];
  before?: React.ReactNode;
  after?: React.ReactNode;
  /** For screen readers, where a button shows only a picture. */
  name?: string;
};

/** Makes a button of the older screens. The caller's style comes last and can change everything. */
export const olderButton =
  ({ box, label, gradient, before, after, name }: Look) =>
  ({
    buttonText,
    textStyle,
    workoutColor,
    busy = false,
    disabled,
    style,
    children,
    ...props
  }: OlderButtonProps) => {
    const boxStyle = StyleSheet.flatten<ViewStyle>([
      styles.box,
      box,
      disabled && styles.disabled,
      style,
    ]);
    const labelStyle = StyleSheet.flatten([label, textStyle]);
    return (
      <Touchable
        aria-label={name}
        {...props}
        disabled={disabled || busy}
        aria-busy={busy}
        style={boxStyle}
      >
        {gradient && (
          <Gradient
            direction={gradient}
            colors={workoutColor ? getGradientStyleForType(workoutColor) : undefined}
            style={[StyleSheet.absoluteFill, { borderRadius: boxStyle.borderRadius }]}
          />
        )}
        <View style={[styles.content, busy && styles.hidden]}>
          {before}
          {buttonText && <BaseText style={labelStyle}>{buttonText}</BaseText>}
          {after}
          {children}
        </View>
        {busy && <ActivityIndicator color={labelStyle?.color} style={StyleSheet.absoluteFill} />}
      </Touchable>
    );
  };

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // It still gives the button its width.
  hidden: { opacity: 0 },
  disabled: { opacity: 0.5 },
});
