/*
 * Shows a sheet for one workout, with the days of its week to choose from and buttons to move or
 * delete it. The parent opens it by passing an entry and closes it by passing undefined. A tapped
 * day is only remembered in local state; nothing is dispatched before the move button is pressed.
 * Deleting is handed to the parent, which decides whether to ask first.
 */
import { format } from 'date-fns/format';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetHandleIcon } from '@/components/icons';
import { AppModal } from '@/components/popups/AppModal';
import { useLastShown } from '@/components/popups/useLastShown';
import { CalendarDayActive, Milestone } from '@/components/small/dayCells';
import { ButtonText } from '@/constants/texts';
import { BUTTON_SIZE, Button, ButtonHollow } from '@/design/buttons';
import { pallette } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { toDate } from '@/helpers/dates';
import { Analytics } from '@/services/analytics/Analytics';
import { useAppDispatch } from '@/store/hooks';
import type { UserWorkout } from '@/workout/types';
import { moveWeeklyPlannerWorkout } from '../api/changePlanner';
import { entryFacts, isoDay } from '../api/plannerEvents';
import type { PlannerWeek } from '../api/plannerWeek';
import { useWeekEntries } from '../useWeekEntries';
import { dayChoices } from './dayChoices';

type MoveWorkoutSheetProps = {
  week: PlannerWeek;
  /** As 2025-03-01. */
  today: string;
  /** Open while there is one. */
  entry: UserWorkout | undefined;
  /**
   * The delete button does not call onClose itself, so whoever handles this must also close the
   * sheet, as deleteEntry in PlannerList does.
   */
  onDelete: (entry: UserWorkout) => void;
  onClose: () => void;
};

/** Where a workout can go: to another day of its week, or away. */
export function MoveWorkoutSheet({ entry: asked, onClose, ...props }: MoveWorkoutSheetProps) {
  // Visibility follows asked, but the content follows this value, so the workout can stay drawn
  // while the sheet takes its 800 ms to go down.
  const entry = useLastShown(asked);
  return (
    <AppModal
      aria-label={ButtonText.MOVE_WORKOUT}
      isVisible={asked !== undefined}
      animationOutTiming={800}
      onBackdropPress={onClose}
      atFoot
    >
      {entry && <MoveWorkout key={entry.id} {...props} entry={entry} onClose={onClose} />}
    </AppModal>
  );
}

function MoveWorkout({
  week,
  today,
  entry,
  onDelete,
  onClose,
}: MoveWorkoutSheetProps & { entry: UserWorkout }) {
  const dispatch = useAppDispatch();
  const { weekStartDate, weekEndDate } = week;
  // Undefined while the week has not arrived counts as no workouts, so that the days can be drawn
  // already.
  const planned = useWeekEntries(week) ?? [];
  // Undefined until a day is tapped, which keeps the move button disabled. The key on entry.id
  // above mounts this component anew for another workout, so a day chosen for one does not carry
  // over to the next.
  const [target, setTarget] = useState<string>();

  const move = () => {
    // The disabled button already prevents this case; the check also narrows target to a string
    // for the calls below.
    if (!target) return;
    Analytics.track('Move Workout', {
      ...entryFacts(entry),
      'Is New': Boolean(entry.workout.is_new),
      'Selected Date': isoDay(target),
    });
    dispatch(moveWeeklyPlannerWorkout({ ...week, id: entry.id, date: target }));
    // Does not wait for the move, so the sheet closes at once, whatever becomes of the request.
    onClose();
  };

  return (
    <View style={styles.sheet}>
      <Touchable aria-label={ButtonText.CLOSE} hitSlop={12} onPress={onClose} style={styles.handle}>
        <SheetHandleIcon width={40} height={15} fill={pallette.brandTaupeGrey} />
      </Touchable>
      <AppText
        text={`${longDay(weekStartDate)} - ${longDay(weekEndDate)}`}
        textAlign="center"
        fontSize={FONT_SIZE.M}
        weight={WEIGHT.SemiBold}
      />
      <View style={styles.days}>
        {dayChoices({ entry, planned, weekStartDate, target, today }).map((choice) => (
          <Touchable
            key={choice.date}
            testID={`moveTo-${choice.date}`}
            aria-label={format(toDate(choice.date), 'EEEE do MMMM')}
            aria-selected={choice.date === target}
            disabled={choice.isDisabled}
            onPress={() => setTarget(choice.date)}
          >
            <DayCell {...choice} />
          </Touchable>
        ))}
      </View>
      <View style={styles.buttons}>
        <ButtonHollow
          label={ButtonText.DELETE}
          size={BUTTON_SIZE.Medium}
          outlineColor={pallette.errorColor}
          onPress={() => onDelete(entry)}
          style={styles.button}
        />
        <Button
          label={ButtonText.MOVE_WORKOUT}
          size={BUTTON_SIZE.Medium}
          disabled={!target}
          onPress={move}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * Turns 2025-03-01 into "1 March".
 */
const longDay = (date: string) => format(toDate(date), 'd MMMM');

/**
 * The chosen day is tested first, so a day that is both active and disabled looks active. The
 * disabled look matters only for the others; whether a day can be tapped is settled by the
 * Touchable around it.
 */
function DayCell({ date, name, isActive, isDisabled }: ReturnType<typeof dayChoices>[number]) {
  const cell = { name, day: toDate(date).getDate(), showDay: true };
  return isActive ? (
    <CalendarDayActive {...cell} />
  ) : (
    <Milestone {...cell} state={isDisabled ? 'disabled' : ''} />
  );
}

const styles = StyleSheet.create({
  sheet: {
    height: 250,
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.Xs,
    paddingBottom: SPACING.M,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: PrimaryColour.White,
  },
  handle: { alignSelf: 'center', paddingTop: SPACING.Xxxs },
  days: { flexDirection: 'row', justifyContent: 'space-between' },
  buttons: { flexDirection: 'row', gap: SPACING.Xxs },
  button: { flex: 1 },
});
