import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GraysColour } from '@/design/theme';
import { RevealButton } from './RevealButton';

type PasswordFieldProps = {
  eyeSize?: number;
  /** How far the eye stands from the right edge. */
  eyeRight: number;
  /** Draws the field. */
  children: (isMasked: boolean) => ReactNode;
};

/** What both password inputs are made of: a field whose text is hidden until the eye is pressed. */
export function PasswordField({ eyeSize, eyeRight, children }: PasswordFieldProps) {
  const [isMasked, setMasked] = useState(true);
  return (
    <View style={styles.field}>
      {children(isMasked)}
      <RevealButton
        isMasked={isMasked}
        onPress={() => setMasked(!isMasked)}
        size={eyeSize}
        maskedColor={GraysColour.OriginalGray}
        style={[styles.eye, { right: eyeRight }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { justifyContent: 'center' },
  eye: { position: 'absolute' },
});
