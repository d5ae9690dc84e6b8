/*
 * Draws a text field whose label lies in it like a placeholder and moves up, shrinks and changes
 * colour once there is focus or text. One animated number, 0 at rest and 1 when raised, drives the
 * label and the border, so they move together. The text belongs to the parent: it goes out through
 * onChangeText and shows when it comes back as `text`.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type ViewStyle,
} from 'react-native';
import { BaseTextInput } from '@/design/BaseTextInput';
import { AppText } from '@/design/text';
import { GraysColour, PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';

type FloatingPlaceholderTextInputProps = {
  label: string;
  text?: string;
  onChangeText: (text: string) => void;
  style?: StyleProp<ViewStyle>;
};

const HEIGHT = 56;
const SIZE = 16;
const RAISED_SIZE = 10;
const gentle = Easing.bezier(0.4, 0, 0.2, 1);

/** A field whose label makes room for the text. */
export function FloatingPlaceholderTextInput({
  label,
  text = '',
  onChangeText,
  style,
}: FloatingPlaceholderTextInputProps) {
  const field = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  // Text keeps the label up after the focus has gone; otherwise it would lie over what she wrote.
  const isRaised = isFocused || text !== '';
  // Starts where the first text needs it, so a field that opens with text has its label up at
  // once.
  const [height] = useState(() => new Animated.Value(isRaised ? 1 : 0));
  // A new timing on the same value stops the one under way, so after a quick blur the label turns
  // back from where it is.
  useEffect(() => {
    const toValue = isRaised ? 1 : 0;
    // The native driver cannot animate `top` or `fontSize`, so this one runs in JavaScript.
    Animated.timing(height, {
      toValue,
      duration: 180,
      easing: gentle,
      useNativeDriver: false,
    }).start();
  }, [height, isRaised]);

  // Maps 0 to `resting` and 1 to `raised`, for numbers and colours alike. At 0.5 the font size is
  // 13, between 16 and 10, and `top` is 12, between 17 and 7.
  const between = (resting: number | string, raised: number | string) =>
    height.interpolate({ inputRange: [0, 1], outputRange: [resting, raised] as string[] });
  const labelColour = between(GraysColour.OriginalGray, SecondaryColour.MidBlue);
  const borderColor = between(GraysColour.LighterGray, PrimaryColour.ActiveBlue);

  // A press anywhere in the box focuses the field. The box stays out of the tab order and the
  // label is hidden from screen readers, because the input has both the focus and the name.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => field.current?.focus()}
      style={style}
    >
      <Animated.View style={[styles.box, { borderColor }]}>
        <AppText
          animated
          aria-hidden
          text={label}
          style={[
            styles.label,
            { color: labelColour, fontSize: between(SIZE, RAISED_SIZE), top: between(17, 7) },
          ]}
        />
        <BaseTextInput
          ref={field}
          aria-label={label}
          value={text}
          onChangeText={onChangeText}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={styles.field}
        />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { height: HEIGHT, borderWidth: 1, borderRadius: 5, backgroundColor: PrimaryColour.White },
  label: { position: 'absolute', left: SPACING.Xs },
  field: {
    flex: 1,
    paddingHorizontal: SPACING.Xs,
    paddingTop: SPACING.Xs,
    paddingBottom: 0,
    fontFamily: 'RoreruzuvoZov-Regular',
    fontSize: SIZE,
    color: PrimaryColour.Midnight,
    // The box shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
