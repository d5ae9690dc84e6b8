import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { isAndroid } from '@/constants/appConstants';
import { useCardPlace } from './useCardPlace';

type CardFieldsProps = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** The part of a card that holds its fields. The one with the focus stays above the keyboard. */
export function CardFields({ style, children }: CardFieldsProps) {
  const { size } = useCardPlace();
  return (
    <KeyboardAvoidingView
      // An iPhone moves the content of the list by itself.
      enabled={isAndroid}
      behavior="padding"
      keyboardVerticalOffset={size.top}
      style={{ flex: 1 }}
    >
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={style}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}
