import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { inputStyles } from '@/components/inputs/Input';
import { DatePicker } from '@/design/legacy/DatePicker';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { BIRTH_DATE } from '../rules/signUpForm';

type DateOfBirthFieldProps = {
  /** DD/MM/YYYY, or empty. */
  value: string;
  onChange: (value: string) => void;
  disabled?: boolean;
};

/** A field that is filled by a picker. */
export function DateOfBirthField({ value, onChange, disabled }: DateOfBirthFieldProps) {
  const [isOpen, setOpen] = useState(false);
  const date = parse(value, PATTERN, new Date());

  return (
    <>
      <Touchable
        aria-label={`Date of birth ${value}`.trim()}
        disabled={disabled}
        onPress={() => setOpen(true)}
      >
        <View style={inputStyles.inputContainer}>
          <AppText
            testID="dob"
            text={value || BIRTH_DATE.placeholder}
            fontSize={FONT_SIZE.M}
            color={value ? PrimaryColour.Midnight : GraysColour.OriginalGray}
            style={styles.text}
          />
        </View>
      </Touchable>
      {isOpen && (
        <DatePicker
          date={isValid(date) ? date : new Date()}
          onCancel={() => setOpen(false)}
          onConfirm={(picked) => {
            onChange(format(picked, PATTERN));
            setOpen(false);
          }}
        />
      )}
    </>
  );
}

const PATTERN = 'dd/MM/yyyy';

const styles = StyleSheet.create({ text: { padding: SPACING.Xs, lineHeight: 18 } });
