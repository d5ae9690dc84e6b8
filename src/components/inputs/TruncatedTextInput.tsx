/*
 * Switches between two views of one value: a pressable, shortened text, and a real text field
 * inside a focused frame. A press opens the editor, which takes the focus at once, and losing the
 * focus closes it again. The value belongs to the parent, so edits leave through the onChangeText
 * among the passed props; the component itself remembers only whether it is open.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { BaseTextInput, type BaseTextInputProps } from '@/design/BaseTextInput';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { BaseText } from '@/design/text';
import { GraysColour, PrimaryColour } from '@/design/theme';

type TruncatedTextInputProps = Omit<BaseTextInputProps, 'style'> & {
  /** The colour of the frame while the member writes. */
  focusColor?: string;
  /**
   * Goes on the frame in both states. It comes after the border colour of the open one, so a
   * borderColor in it beats focusColor.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A text area that shows the first lines of its text until it is pressed. */
export function TruncatedTextInput({
  value = '',
  placeholder,
  numberOfLines = 5,
  focusColor = PrimaryColour.ActiveBlue,
  onBlur,
  style,
  textStyle,
  ...props
}: TruncatedTextInputProps) {
  const [isOpen, setOpen] = useState(false);

  // An empty value shows the placeholder in gray, as the editor would.
  if (!isOpen) {
    return (
      <Touchable onPress={() => setOpen(true)} style={[Styles.truncatedInput, style]}>
        <BaseText
          numberOfLines={numberOfLines}
          ellipsizeMode="tail"
          style={[styles.text, textStyle, value === '' && styles.placeholder]}
        >
          {value || placeholder}
        </BaseText>
      </Touchable>
    );
  }

  // The press that opened this view landed on the text it replaces, so without autoFocus a second
  // press would be needed. Closing depends on it too, since a field that never had the focus
  // cannot lose it.
  return (
    <View
      style={[
        Styles.truncatedInput,
        Styles.focusedTruncatedInput,
        { borderColor: focusColor },
        style,
      ]}
    >
      <BaseTextInput
        placeholderTextColor={GraysColour.Gray}
        {...props}
        autoFocus
        value={value}
        placeholder={placeholder}
        numberOfLines={numberOfLines}
        textAlignVertical="top"
        onBlur={(event) => {
          // onBlur is taken out of the props and called here, so a caller's handler cannot keep
          // the editor open by replacing this one.
          setOpen(false);
          onBlur?.(event);
        }}
        style={[styles.text, styles.editor, textStyle]}
      />
    </View>
  );
}

/**
 * The editor's padding and the focused frame's padding add up to 10 at the top and the sides. If
 * the frame had 4, for example, the editor would get 6.
 */
const styles = StyleSheet.create({
  text: { ...Styles.text, ...Styles.truncatedInputText, lineHeight: 22 },
  placeholder: { color: GraysColour.Gray },
  editor: {
    flex: 1,
    // The frame stands closer now; the text keeps its place.
    paddingTop: 10 - Styles.focusedTruncatedInput.paddingTop,
    paddingHorizontal: 10 - Styles.focusedTruncatedInput.paddingHorizontal,
    paddingBottom: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
