import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Input } from '@/components/inputs';
import { FootButton } from '@/components/small/FootButton';
import { SPACING } from '@/design/theme';
import { verifyFloatingPointString } from '@/helpers/numbers';
import { Analytics } from '@/services/analytics/Analytics';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppSelector } from '@/store/hooks';
import { selectWeightUnit } from '@/workout/state/weightUnit';
import type { NewProgressItem } from '../api/progressItems';
import { ContentCardAddProgressPhoto } from './ContentCardAddProgressPhoto';
import { useProgressLog } from './useProgressLog';
import { WeightRow } from './WeightRow';

export type LogProgressParams = {
  /** Where the photo lies on the device. */
  image: string;
  filename: string;
  type: string;
  /** The screen below made it of two, and is left too. */
  collage?: boolean;
};

type Form = Omit<NewProgressItem['metadata'], 'date'>;

/** A new photo for her diary, with what she wants to remember of the day. */
export function LogProgressScreen({ navigation, route: { params } }: ScreenProps<'LogProgress'>) {
  const { image: url, filename, type, collage = false } = params;
  const isMetric = useAppSelector(selectWeightUnit) === 'kg';
  const [form, setForm] = useState<Form>({
    weight_value: '',
    weight_unit: isMetric ? 'kg' : 'lb',
    notes: '',
  });
  const { date, isSaving, save } = useProgressLog();

  useEffect(() => Analytics.track('Log Progress Active'), []);

  const log = async () => {
    Analytics.timeEvent('Progress Photo Added');
    Analytics.track('Saving progress photo');
    const item = { url, filename, type, metadata: form };
    if (!(await save(item))) {
      Analytics.track('Failed to save photo', { progressItem: { ...item, collage }, error: true });
      return;
    }
    const facts = {
      Collage: collage,
      Notes: form.notes,
      Weight: form.weight_value,
      'Weight Unit': form.weight_unit,
    };
    Analytics.track('Saved photo successfully', facts);
    Analytics.track('Progress Photo Added', facts, true);
    navigation.pop(collage ? 2 : 1);
  };

  return (
    <Screen
      navigation={navigation}
      title="Log Progress"
      scroll
      style={styles.page}
      foot={<FootButton label="Log Progress" busy={isSaving} onPress={log} />}
    >
      <ContentCardAddProgressPhoto contentImageURL={url} date={date} />
      <WeightRow
        weight={String(form.weight_value)}
        onChangeWeight={(typed) =>
          setForm({ ...form, weight_value: verifyFloatingPointString(typed) })
        }
        unit={form.weight_unit}
        onChangeUnit={(weight_unit) => setForm({ ...form, weight_unit })}
      />
      <Input
        placeholder="Add notes"
        value={form.notes}
        multiline
        numberOfLines={4}
        onChangeText={(notes) => setForm({ ...form, notes })}
        style={styles.notes}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACING.Xs, padding: SPACING.Xs },
  notes: { minHeight: 110, textAlignVertical: 'top' },
});
