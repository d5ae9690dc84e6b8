import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { isAndroid } from '@/constants/appConstants';
import { useCardPlace } from './useCardPlace';

type CardFieldsProps = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** The part of a card that holds its fields. The one with the focus stays in view. */
export const CardFields = ({ style, children }: CardFieldsProps) => (
  <ScrollView
    automaticallyAdjustKeyboardInsets
    keyboardShouldPersistTaps="handled"
    bounces={false}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={style}
  >
    {children}
  </ScrollView>
);

/** Makes room for the keyboard below `CardFields`. What this lies in has to begin at the top of the card. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const { size } = useCardPlace();
  return (
    <KeyboardAvoidingView
      // An iPhone moves the content of the list by itself.
      enabled={isAndroid}
      behavior="padding"
      keyboardVerticalOffset={size.top}
      style={{ flex: 1 }}
    >
      {children}
    </KeyboardAvoidingView>
  );
}
