/*
 * Gives the legacy text field several fixed looks, from a small box to a row with an icon. The
 * components keep no state; where props are accepted, they go on to the field.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput, type TextInputProps } from '@/design/legacy';
import { Styles } from '@/design/styles';
import { ProfileLightIcon } from '../../icons';
import { growing } from './growing';

/** For a number of a few digits. */
export const CustomTextInputSmall = ({ style, ...props }: TextInputProps) => (
  <TextInput {...props} style={[Styles.smallInputText, style]} />
);

/**
 * The caller's style comes last and can override the rounded look.
 */
export const TextInputRounded = ({ style, ...props }: TextInputProps) => (
  <TextInput {...props} style={[Styles.textInputRounded, style]} />
);

/** Shows a placeholder on a line. It takes nothing else. */
export const TextInputUnderline = ({ placeholder }: Pick<TextInputProps, 'placeholder'>) => (
  <TextInput placeholder={placeholder} style={Styles.textInputUnderlined} />
);

/**
 * `style` is left out because the component sets the field's style after the spread, where a
 * caller's would be lost.
 */
type TextInputUnderlineIconProps = Omit<TextInputProps, 'style'> & {
  icon?: ReactNode;
  /** Lets the field grow with its text. */
  useAutoGrowing?: boolean;
};

/**
 * Growing needs both parts: the row around the field gets the growing style as well as the field
 * itself.
 */
export const TextInputUnderlineIcon = ({
  icon,
  useAutoGrowing,
  ...props
}: TextInputUnderlineIconProps) => (
  <View style={[Styles.textInput, styles.row, useAutoGrowing && Styles.autoGrowingTextInput]}>
    {icon}
    <TextInput {...props} style={[styles.bare, useAutoGrowing && growing]} />
  </View>
);

export const SelectInput = () => (
  <View style={styles.row}>
    <ProfileLightIcon />
    <TextInput style={styles.bare} />
  </View>
);

/**
 * The bottom width is zeroed separately, since a bottom width set elsewhere would win over
 * `borderWidth`.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 0 },
  bare: { flex: 1, borderWidth: 0, borderBottomWidth: 0 },
});
