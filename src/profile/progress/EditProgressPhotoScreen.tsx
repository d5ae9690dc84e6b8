import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Input } from '@/components/inputs';
import { FootButton } from '@/components/small/FootButton';
import { ButtonText } from '@/constants/texts';
import { GraysColour, SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import { errorReports } from '@/platform/errorReports';
import type { ApiFailure } from '@/services/api/sendRequest';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch } from '@/store/hooks';
import { deleteProgressItem, updateProgressItem } from '../api/progressItems';
import { isWeight } from '../calories/calorieForm';
import type { ProgressItem } from '../state/progress';
import { momentText } from './itemTexts';
import { WeightRow } from './WeightRow';

export type EditProgressPhotoParams = { progressItem: ProgressItem };

/** Changes what she wrote about a photo, or deletes it. */
export function EditProgressPhotoScreen({
  navigation,
  route: { params },
}: ScreenProps<'EditProgressPhoto'>) {
  const dispatch = useAppDispatch();
  const [item, setItem] = useState(params.progressItem);
  const [isBusy, setBusy] = useState(false);
  const { date, weight_value, weight_unit, notes } = item.metadata;
  const change = (fields: Partial<ProgressItem['metadata']>) =>
    setItem({ ...item, metadata: { ...item.metadata, ...fields } });

  useEffect(() => errorReports.leaveBreadcrumb('Edit Progress Photo Active', {}), []);

  const leaveAfter = async (result: Promise<readonly [ApiFailure | null, ...unknown[]]>) => {
    setBusy(true);
    const [error] = await result;
    setBusy(false);
    if (!error) navigation.pop();
  };
  const askToDelete = () =>
    alert('Delete Progress Photo?', 'Are you sure you want to delete this progress photo?', [
      { text: ButtonText.NO, style: 'cancel' },
      {
        text: ButtonText.YES,
        onPress: () => {
          errorReports.leaveBreadcrumb('Deleting progress photo', {});
          leaveAfter(dispatch(deleteProgressItem(item)));
        },
      },
    ]);

  return (
    <Screen
      navigation={navigation}
      bar={
        <NavBar
          navigation={navigation}
          navTitle="Edit Progress Photo"
          canGoBack
          showDeleteProgressPhoto={!isBusy}
          onDeleteProgressPhoto={askToDelete}
        />
      }
      scroll
      style={styles.page}
      foot={
        <FootButton
          label="Update Progress"
          busy={isBusy}
          onPress={() => leaveAfter(dispatch(updateProgressItem(item)))}
        />
      }
    >
      <Input
        aria-label="Date"
        value={momentText(date)}
        editable={false}
        containerStyle={styles.date}
      />
      <WeightRow
        weight={String(weight_value ?? '')}
        // The keyboard of some phones has only a comma.
        onChangeWeight={(typed) => {
          const weight = typed.replace(',', '.');
          if (isWeight(weight)) change({ weight_value: weight });
        }}
        unit={weight_unit}
        onChangeUnit={(unit) => change({ weight_unit: unit })}
      />
      <Input
        placeholder="Add notes"
        value={notes}
        multiline
        numberOfLines={4}
        onChangeText={(text) => change({ notes: text })}
        containerStyle={styles.notes}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACING.Xs, padding: SPACING.Xs },
  date: { borderColor: GraysColour.BleakGray, backgroundColor: GraysColour.BleakGray },
  notes: { flex: 1, alignItems: 'flex-start' },
});
