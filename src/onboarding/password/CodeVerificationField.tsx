import { type ReactNode, useRef, useState } from 'react';
import {
  type KeyboardTypeOptions,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInput,
  View,
  type ViewStyle,
} from 'react-native';
import { DeviceWidth } from '@/constants/appConstants';
import { BaseTextInput } from '@/design/BaseTextInput';
import { Pulse } from '@/design/legacy/Pulse';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE } from '@/design/text';
import { GraysColour, PrimaryColour } from '@/design/theme';
import { range } from '@/helpers/lists';

type Cell = { index: number; character: string; isFocused: boolean };

type CodeVerificationFieldProps = {
  codeLength: number;
  /** What was entered before the field had to go. */
  initialCode?: string;
  onCodeFilled: (code: string) => void;
  keyboardType?: KeyboardTypeOptions;
  rootStyle?: StyleProp<ViewStyle>;
  cellStyle?: StyleProp<ViewStyle>;
  /** Takes the place of the usual cell. */
  renderCell?: (cell: Cell) => ReactNode;
};

/** A cell for each character of a code. One field lies over them, so that the phone can fill in a code that it was sent. */
export function CodeVerificationField({
  codeLength,
  initialCode = '',
  onCodeFilled,
  keyboardType = 'default',
  rootStyle,
  cellStyle,
  renderCell,
}: CodeVerificationFieldProps) {
  const field = useRef<TextInput>(null);
  const [text, setText] = useState(initialCode);
  const [hasFocus, setFocus] = useState(false);

  const change = (typed: string) => {
    const code = typed.trim().slice(0, codeLength);
    setText(code);
    if (code.length < codeLength) return;
    field.current?.blur();
    onCodeFilled(code);
  };
  const clearFrom = (index: number) => {
    setText(text.slice(0, index));
    field.current?.focus();
  };

  const side = Math.min(70, DeviceWidth / codeLength - 2.5 * codeLength);
  const fontSize = codeLength <= 4 ? FONT_SIZE.H1 : codeLength <= 6 ? FONT_SIZE.H2 : undefined;
  const usualCell = ({ character, isFocused }: Cell) => (
    <View style={[styles.cell, Styles.shadowBlackDark, { width: side, height: side }, cellStyle]}>
      {isFocused && !character ? (
        <Pulse>
          <View style={styles.cursor} />
        </Pulse>
      ) : (
        <AppText text={character || ' '} fontSize={fontSize} textAlign="center" />
      )}
    </View>
  );

  return (
    <View style={[styles.row, rootStyle]}>
      <BaseTextInput
        ref={field}
        testID="verificationCodeInput"
        aria-label="Verification code"
        value={text}
        onChangeText={change}
        onFocus={() => setFocus(true)}
        onBlur={() => setFocus(false)}
        autoFocus={!initialCode}
        autoCapitalize="none"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        keyboardType={keyboardType}
        maxLength={codeLength}
        caretHidden
        style={styles.field}
      />
      {range(codeLength).map((index) => {
        const cell = {
          index,
          character: text[index] ?? '',
          isFocused: hasFocus && index === text.length,
        };
        return (
          <Pressable key={index} accessible={false} tabIndex={-1} onPress={() => clearFrom(index)}>
            {renderCell ? renderCell(cell) : usualCell(cell)}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 5 },
  // There for the keyboard alone; the cells show what it holds.
  field: { position: 'absolute', width: '100%', height: '100%', opacity: 0, pointerEvents: 'none' },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: GraysColour.LighterGray,
    backgroundColor: PrimaryColour.White,
  },
  cursor: { width: 2, height: 26, backgroundColor: PrimaryColour.ActiveBlue },
});
