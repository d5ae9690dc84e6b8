import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { OverviewText, WorkoutsText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { Styles } from '@/design/styles';
import { PrimaryColour, SPACING } from '@/design/theme';
import { toDate } from '@/helpers/dates';
import type { BottomAction } from './bottomAction';

type BottomActionsProps = {
  action: BottomAction;
  /** Something is under way that must not begin twice. */
  isBusy: boolean;
  start: () => void;
  recover: () => void;
  addToPlanner: () => void;
  openPlanner: (date: string) => void;
};

/** What she can do with a workout, at the foot of its overview. */
export const BottomActions = ({ action, ...offered }: BottomActionsProps) =>
  action.kind !== 'none' && (
    <View style={styles.foot}>
      <Action action={action} {...offered} />
    </View>
  );

function Action({ action, isBusy, start, recover, addToPlanner, openPlanner }: BottomActionsProps) {
  switch (action.kind) {
    case 'notAvailable':
      return <Button label={OverviewText.NOT_AVAILABLE} size={BUTTON_SIZE.Large} disabled />;
    case 'addToPlanner':
      return (
        <Button
          label={OverviewText.ADD_TO_PLANNER}
          size={BUTTON_SIZE.Large}
          disabled={action.disabled}
          onPress={addToPlanner}
        />
      );
    case 'start':
      return (
        <View style={styles.row}>
          {action.canRecover && (
            <Button
              label={OverviewText.RECOVER_WORKOUT}
              type={BUTTON_TYPE.Secondary}
              size={BUTTON_SIZE.Large}
              disabled={isBusy}
              onPress={recover}
              style={styles.half}
            />
          )}
          {action.label ? (
            <Button
              testID="startWorkoutBtn"
              label={action.label === 'Next' ? WorkoutsText.NEXT : WorkoutsText.START_WORKOUT}
              size={BUTTON_SIZE.Large}
              disabled={isBusy}
              onPress={start}
              style={styles.half}
            />
          ) : (
            <LoadingSpinner />
          )}
        </View>
      );
    case 'completed':
    case 'scheduled': {
      const day = format(toDate(action.date), 'MMM do');
      return (
        <Button
          label={OverviewText[action.kind](day)}
          type={BUTTON_TYPE.Secondary}
          size={BUTTON_SIZE.Large}
          onPress={() => openPlanner(action.date)}
        />
      );
    }
    default:
      return <LoadingSpinner />;
  }
}

const styles = StyleSheet.create({
  foot: {
    paddingHorizontal: SPACING.S,
    paddingVertical: SPACING.Xxs,
    backgroundColor: PrimaryColour.White,
    ...Styles.shadowBlackDark,
  },
  // On a narrow phone two buttons stand one below the other.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.Xxs },
  half: { flexGrow: 1, flexBasis: 150 },
});
