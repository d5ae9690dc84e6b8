import { type ComponentPropsWithRef, createContext, useContext } from 'react';
import { StyleSheet, Text } from 'react-native';
import { PrimaryColour } from '@/design/theme';

export type BaseTextProps = ComponentPropsWithRef<typeof Text>;

/** A text inside another takes over its look, so that a link in a sentence changes only what it names. */
export const InsideText = createContext(false);

/** The text behind every other text of the app. The phone's font size setting scales it only on request. */
export function BaseText({ style, children, ...props }: BaseTextProps) {
  const isInside = useContext(InsideText);
  return (
    <Text allowFontScaling={false} {...props} style={[!isInside && styles.text, style]}>
      {typeof children === 'string' ? children : <InsideText value={true}>{children}</InsideText>}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { color: PrimaryColour.Midnight } });
