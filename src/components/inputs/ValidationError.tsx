/*
 * Draws a warning icon and the first message of a validation result, or nothing when the result is
 * valid.
 */
import { StyleSheet, View } from 'react-native';
import { getSpacerStyles } from '@/components/small/getSpacerStyles';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, FONT_SIZE } from '@/design/text';
import { useTheme } from '@/design/theme';
import type { ValidationResult } from './validate';

/** The first thing that is wrong with a field. */
export function ValidationError({ isValid, errors }: ValidationResult) {
  const { FireOrange } = useTheme().COLOUR.Primary;
  // isValid alone decides, whatever the errors hold. Input relies on this to hold back a custom
  // error.
  if (isValid) return null;

  // The alert role lets screen readers announce the message when it appears, and the tests find it
  // by that role.
  return (
    <View role="alert" style={[styles.row, getSpacerStyles('mt-xxxs')]}>
      <SvgIcons type={ICON_TYPE.ExclamationCircle} size={ICON_SIZE.S} fill={FireOrange} />
      <AppText
        text={errors[0]?.error}
        fontSize={FONT_SIZE.S}
        color={FireOrange}
        style={[styles.message, getSpacerStyles('ml-xxxs')]}
      />
    </View>
  );
}

/**
 * Lets a long message wrap within the row instead of running past its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  message: { flexShrink: 1 },
});
