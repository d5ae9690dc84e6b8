import { StyleSheet, View } from 'react-native';
import { BUTTON_SIZE, BUTTON_TYPE, Button, type ButtonProps } from '@/design/buttons';
import { SPACING } from '@/design/theme';

/** The way on from a screen, for its `foot`. */
export const FootButton = (props: Omit<ButtonProps, 'type' | 'size' | 'style'>) => (
  <View style={styles.foot}>
    <Button {...props} type={BUTTON_TYPE.Secondary} size={BUTTON_SIZE.Large} />
  </View>
);

const styles = StyleSheet.create({ foot: { padding: SPACING.Xs } });
