/*
 * Draws a rounded text field with an optional icon at its left and one control at its right. The
 * parts on top are positioned absolutely over the field, inside a container that the caller can
 * style. The right-hand place has a fixed order: the spinner while loading, then the cross, then
 * the filter sign. The field keeps no state, so the cross merely calls onClearText and the parent
 * has to empty the value.
 */
import type { ReactNode, Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput as TextInputRef,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { SlidersThinIcon } from '@/components/icons';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { TextInput, type TextInputProps } from '@/design/legacy';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { PrimaryColour } from '@/design/theme';

const { Midnight, White } = PrimaryColour;

/**
 * The field's own style is left out because it is fixed here; callers style the container instead.
 */
export type RaisedFieldProps = Omit<TextInputProps, 'style'> & {
  containerStyle?: StyleProp<ViewStyle>;
  /** At the left. */
  icon?: ReactNode;
  /** Shows the sign for filters at the right. */
  searchFilter?: boolean;
  /**
   * Hides the cross as well, so the text cannot be cleared with it while this is set.
   */
  loading?: boolean;
  /** Without it there is no cross to clear the field. */
  onClearText?: () => void;
  /** Shows the cross beside an empty field too. */
  showClearIcon?: boolean;
  innerRef?: Ref<TextInputRef>;
};

/** What both raised inputs are made of: a white pill with a shadow, or with the line of `flat`. */
export function RaisedField({
  containerStyle,
  icon,
  searchFilter,
  loading,
  onClearText,
  showClearIcon,
  innerRef,
  flat,
  ...props
}: RaisedFieldProps & { flat?: StyleProp<TextStyle> }) {
  // The value "row" with onClearText gives a cross, and an empty value gives one only with
  // showClearIcon. A field whose parent passes no value counts as empty, whatever has been typed.
  const isClearable = onClearText && (showClearIcon || !!props.value);
  // The spread props may replace the placeholder colour, but ref and style come after them. Since
  // flat takes the place of the shadow style, the two are never combined. The filter sign has no
  // press action and is hidden from screen readers and from focus.
  return (
    <View style={containerStyle}>
      <TextInput
        placeholderTextColor={Midnight}
        {...props}
        ref={innerRef}
        style={[
          Styles.raisedTextInput,
          styles.field,
          !icon && styles.withoutIcon,
          flat || Styles.shadowBase,
        ]}
      />
      {icon && <View style={[styles.overlay, styles.icon]}>{icon}</View>}
      {loading ? (
        <View style={[styles.overlay, styles.control]}>
          <LoadingSpinner />
        </View>
      ) : isClearable ? (
        <Touchable
          aria-label="Clear"
          hitSlop={10}
          onPress={onClearText}
          style={[styles.overlay, styles.control]}
        >
          <SvgIcons type={ICON_TYPE.CloseIcon} size={ICON_SIZE.S} fill={Midnight} />
        </Touchable>
      ) : (
        searchFilter && (
          <Touchable aria-hidden focusable={false} style={[styles.overlay, styles.control]}>
            <SlidersThinIcon />
          </Touchable>
        )
      )}
    </View>
  );
}

/**
 * Zero at top and bottom stretches each overlay over the full height, which centres its content
 * beside the text. The icon ignores touches, so a press on it reaches the field below.
 */
const styles = StyleSheet.create({
  field: { backgroundColor: White },
  withoutIcon: { paddingLeft: 20 },
  overlay: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1,
  },
  icon: { left: 15, pointerEvents: 'none' },
  control: { right: 10 },
});
