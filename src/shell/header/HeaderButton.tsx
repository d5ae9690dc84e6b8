import { StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '@/design/Touchable';

type HeaderButtonProps = TouchableProps & { 'aria-label': string };

/** A control of the header that shows only a picture. */
export const HeaderButton = ({ style, disabled, ...props }: HeaderButtonProps) => (
  <Touchable {...props} disabled={disabled} style={[styles.button, style]} />
);

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
