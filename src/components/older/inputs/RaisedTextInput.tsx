import { StyleSheet } from 'react-native';
import { GraysColour } from '@/design/theme';
import { RaisedField, type RaisedFieldProps } from '../../inputs/RaisedField';

type RaisedTextInputProps = RaisedFieldProps & { noShadow?: boolean };

/** A search field. Without its shadow it has a line around it. */
export const RaisedTextInput = ({ noShadow, ...props }: RaisedTextInputProps) => (
  <RaisedField {...props} flat={noShadow && styles.flat} />
);

const styles = StyleSheet.create({
  flat: {
    elevation: 0,
    borderWidth: 1,
    borderBottomWidth: 1,
    borderColor: GraysColour.LighterGray,
    borderBottomColor: GraysColour.LighterGray,
  },
});
