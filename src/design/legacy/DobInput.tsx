import { format } from 'date-fns/format';
import { subYears } from 'date-fns/subYears';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendarOutlineIcon } from '@/design/icons';
import { pallette, Styles } from '@/design/styles';
import { Touchable } from '../Touchable';
import { DatePicker } from './DatePicker';
import { Text } from './texts';

type DobInputProps = {
  /** "YYYY-MM-DD", or empty. */
  value?: string | null;
  onChange: (value: string) => void;
  noIconLeft?: boolean;
};

export function DobInput({ value, onChange, noIconLeft }: DobInputProps) {
  const [isOpen, setOpen] = useState(false);
  const [year = '', month = '', day = ''] = value?.split('-') ?? [];
  const boxes = [
    { placeholder: 'MM', text: month && format(new Date(2000, Number(month) - 1), 'MMM') },
    { placeholder: 'DD', text: day.slice(0, 2) },
    { placeholder: 'YYYY', text: year.slice(0, 4) },
  ];

  const date = boxes.map(({ text }) => text).join(' ');
  return (
    <>
      <Touchable aria-label={`Date of birth ${date}`.trim()} onPress={() => setOpen(true)}>
        <View style={styles.row}>
          {!noIconLeft && (
            <View style={[Styles.dobInputIcon, Styles.justifyCenter]}>
              <CalendarOutlineIcon fill={pallette.brandNavy} />
            </View>
          )}
          {boxes.map(({ placeholder, text }, index) => (
            <Fragment key={placeholder}>
              {index > 0 && (
                <View style={Styles.dobInputSeparator}>
                  <Text style={Styles.dobInputSeparatorText}>/</Text>
                </View>
              )}
              <View style={[Styles.dobInputSeparator, styles.box]}>
                <Text style={[Styles.dobInput, styles.text, !text && styles.placeholder]}>
                  {text || placeholder}
                </Text>
              </View>
            </Fragment>
          ))}
        </View>
      </Touchable>
      {isOpen && (
        <DatePicker
          date={
            value
              ? new Date(Number(year), Number(month) - 1, Number(day))
              : subYears(new Date(), 25)
          }
          onConfirm={(date) => {
            setOpen(false);
            onChange(format(date, 'yyyy-MM-dd'));
          }}
          onCancel={() => setOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  box: { flex: 1, alignItems: 'center' },
  text: { color: pallette.brandNavy, letterSpacing: 1.25 },
  placeholder: { color: pallette.brandGrey },
});
