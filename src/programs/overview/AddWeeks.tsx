import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GuideText } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import { useFetched } from '@/shell/screen/useFetched';
import { useAppDispatch } from '@/store/hooks';
import { findGuidePhases } from '../api/guides';
import { refreshUserGuide } from '../api/userGuide';
import { addWeeksLabel } from '../rules/addWeeksLabel';
import type { UserGuide } from '../types';

/** Puts the weeks of her program into the planner that are not there yet, if there are any. */
export function AddWeeks({ userGuide }: { userGuide: UserGuide }) {
  const dispatch = useAppDispatch();
  const [isAdding, setAdding] = useState(false);
  const { data: phases } = useFetched(
    async (id: number) => [null, { data: await dispatch(findGuidePhases(id)) }] as const,
    userGuide.guide.id,
  );
  const label = addWeeksLabel(userGuide, phases);

  const add = async () => {
    setAdding(true);
    await dispatch(refreshUserGuide()).catch(() => alert('', GuideText.REFRESH_ERROR));
    setAdding(false);
  };

  return (
    <View style={styles.foot}>
      {isAdding && <LoadingSpinner />}
      {label && !isAdding && <Button label={label} size={BUTTON_SIZE.Large} onPress={add} />}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { padding: SPACING.Xs, paddingBottom: SPACING.Xxl },
});
