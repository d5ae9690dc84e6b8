import { StyleSheet, View } from 'react-native';
import { RaisedField, type RaisedFieldProps } from '@/components/inputs/RaisedField';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, WEIGHT } from '@/design/text';
import { PrimaryColour } from '@/design/theme';

type RaisedTextInputAppendProps = Pick<RaisedFieldProps, 'icon'> &
  Omit<RaisedFieldProps, 'loading' | 'onClearText' | 'searchFilter' | 'showClearIcon'> & {
    /** What the box at the right end shows: a unit that a press changes. */
    appendContent: string;
    onAppendPress?: () => void;
    /** Of the box, not of the field. */
    disabled?: boolean;
  };

export const RaisedTextInputAppend = ({
  appendContent,
  onAppendPress,
  disabled,
  ...props
}: RaisedTextInputAppendProps) => (
  <View>
    <RaisedField {...props} />
    <Touchable disabled={disabled} onPress={onAppendPress} style={[Styles.inputAppend, styles.end]}>
      <AppText text={appendContent} color={PrimaryColour.White} weight={WEIGHT.SemiBold} />
    </Touchable>
  </View>
);

// The box follows the round end of the field.
const styles = StyleSheet.create({
  end: { borderTopRightRadius: 25, borderBottomRightRadius: 25 },
});
