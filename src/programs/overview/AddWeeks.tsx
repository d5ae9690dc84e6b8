import { StyleSheet, View } from 'react-native';
import { GuideText } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import { useAddWeeks } from '../useAddWeeks';

/** Offers the weeks of her program that are not in the planner yet, if there are any. */
export function AddWeeks() {
  const weeks = useAddWeeks(() => alert('', GuideText.REFRESH_ERROR));
  return (
    <View style={styles.foot}>
      {weeks?.isRunning && <LoadingSpinner />}
      {weeks && !weeks.isRunning && (
        <Button label={weeks.label} size={BUTTON_SIZE.Large} onPress={weeks.run} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { padding: SPACING.Xs, paddingBottom: SPACING.Xxl },
});
