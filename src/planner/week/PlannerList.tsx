/*
 * Lists the days of one week and keeps in a single overlay state which popup lies over them. The
 * rows report presses and drags through callbacks that set this state, and each popup gets its
 * entry or question only while the overlay is of its kind, so no two are asked to be open
 * together. Closing sets the kind back to none. The list also measures its rows in the window, so
 * that a drag can find the day under it.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Errors } from '@/constants/texts';
import { Button } from '@/design/buttons';
import { SPACING } from '@/design/theme';
import { getWeekDays } from '@/helpers/weeks';
import { alert } from '@/platform/alert';
import { useAddWeeks } from '@/programs/useAddWeeks';
import { useLoadedGuides } from '@/programs/useLoadedGuides';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import type { UserWorkout } from '@/workout/types';
import type { PlannerWeek } from '../api/plannerWeek';
import { useWeekEntries } from '../useWeekEntries';
import type { DayRow } from './chips/dropDay';
import { endDrag } from './chips/endDrag';
import { DeletePlannerWorkoutModal } from './DeletePlannerWorkoutModal';
import { MoveWorkoutSheet } from './MoveWorkoutSheet';
import type { DeleteQuestion, Overlay } from './overlay';
import { PlannerListItem } from './PlannerListItem';
import { isKept, removeFromSheet } from './removeEntry';
import { ShiftPlannerWorkoutsModal } from './ShiftPlannerWorkoutsModal';
import { useOpenEntry } from './useOpenEntry';

type PlannerListProps = {
  navigation: Navigation;
  week: PlannerWeek;
  // Days as 2025-03-01.
  today: string;
  /** The last day of the week that she saw first. */
  lastDay: string;
  /** A workout has led here. */
  isFromOverview: boolean;
};

/** The days of a week with their workouts, and what she can do with them. */
export function PlannerList({
  navigation,
  week,
  today,
  lastDay,
  isFromOverview,
}: PlannerListProps) {
  const dispatch = useAppDispatch();
  const [overlay, setOverlay] = useState<Overlay>({ kind: 'none' });
  const close = () => setOverlay({ kind: 'none' });
  const addWeeks = useAddWeeks(() => alert(Errors.ERROR, Errors.GENERIC));
  const openEntry = useOpenEntry(navigation, isFromOverview, (entry) =>
    setOverlay({ kind: 'shift', entry }),
  );
  const moveEntry = (entry: UserWorkout) => setOverlay({ kind: 'move', entry });

  // The question is spread into the overlay, so the overlay itself can be handed to the delete
  // modal as its question.
  const askToDelete = (question: DeleteQuestion) => setOverlay({ kind: 'delete', ...question });
  // Workouts for which isKept holds are asked about first; the others go at once. Sheet and
  // question share one overlay state, so close has to run before askToDelete, or it would wipe the
  // question out again.
  const deleteEntry = (entry: UserWorkout) => {
    // Holds on to the week of this render, so the removal still concerns the right week if another
    // one is shown by the time she answers.
    const remove = () => dispatch(removeFromSheet(entry, week));
    close();
    // The sheet is on its way down by then.
    if (isKept(entry)) setTimeout(() => askToDelete({ entry, onYes: remove }), 150);
    else remove();
  };

  const rows = useRef<View>(null);
  const days = getWeekDays(week.weekStartDate);
  // Undefined means not loaded yet. An empty week is an empty list, so it gives false and shows no
  // placeholders.
  const isComing = useWeekEntries(week) === undefined;
  // Measures at every drop, because the rows may have moved in the window since the last one. The
  // rows are taken to be equally tall: with top 200 and height 420, the third day (place 2) begins
  // at 200 + 2 * 420 / 7 = 320. The result must run from top to bottom, since dropDay takes the
  // last row that begins above the chip.
  const measureDays = () =>
    new Promise<DayRow[]>((resolve) =>
      rows.current?.measureInWindow((_left, top, _width, height) =>
        resolve(days.map(({ date }, place) => ({ date, top: top + (place * height) / 7 }))),
      ),
    );

  // Whatever opens from here counts on them.
  useLoadedGuides();

  // She may leave in the middle of a drag.
  useEffect(() => () => dispatch(endDrag()), [dispatch]);

  return (
    <View>
      <View ref={rows}>
        {days.map((day) => (
          <PlannerListItem
            key={day.id}
            navigation={navigation}
            week={week}
            date={day.date}
            name={day.day}
            isPast={day.date < today}
            isComing={isComing}
            lastDay={lastDay}
            onOpen={openEntry}
            onMove={moveEntry}
            measureDays={measureDays}
            onAskToDelete={askToDelete}
          />
        ))}
      </View>
      {addWeeks && (
        <Button
          label={addWeeks.label}
          disabled={addWeeks.isRunning}
          onPress={addWeeks.run}
          style={styles.addWeeks}
        />
      )}
      <MoveWorkoutSheet
        week={week}
        today={today}
        entry={overlay.kind === 'move' ? overlay.entry : undefined}
        onDelete={deleteEntry}
        onClose={close}
      />
      <ShiftPlannerWorkoutsModal
        week={week}
        entry={overlay.kind === 'shift' ? overlay.entry : undefined}
        onClose={close}
      />
      <DeletePlannerWorkoutModal
        question={overlay.kind === 'delete' ? overlay : undefined}
        onClose={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  addWeeks: { marginTop: SPACING.Xs, marginHorizontal: SPACING.S },
});
