import { StyleSheet } from 'react-native';
import { GraysColour } from '@/design/theme';
import { RaisedField, type RaisedFieldProps } from './RaisedField';

type RaisedTextInputProps = RaisedFieldProps & { withShadow?: boolean };

/** A search field. Without its shadow it lies flat on a line. */
export const RaisedTextInput = ({ withShadow = true, ...props }: RaisedTextInputProps) => (
  <RaisedField {...props} flat={withShadow ? undefined : styles.flat} />
);

const styles = StyleSheet.create({
  flat: {
    elevation: 0,
    borderRadius: 0,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
});
