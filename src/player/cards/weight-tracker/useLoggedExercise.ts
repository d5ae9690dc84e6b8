import { Analytics } from '@/services/analytics/Analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { inOwnUnit } from '@/workout/rules/weightUnits';
import { findEntry, findLog, placeInLog } from '@/workout/state/logEntry';
import { addNote, updateNote } from '@/workout/state/loggedNotes';
import {
  addSet,
  removeSet,
  updateSetMetric,
  updateSetReps,
  updateSetTime,
  updateSetWeight,
} from '@/workout/state/loggedSets';
import { selectWeightUnit } from '@/workout/state/weightUnit';
import type { WeightTrackerCardModel } from '../../rules/DeckModel';
import { usePlayer } from '../../usePlayer';

/** The sets and the note of an exercise as she has logged them, else as planned, and what she can change. */
export function useLoggedExercise(card: WeightTrackerCardModel) {
  const { exercise, workoutExercise, workoutId, isOffline } = card;
  const player = usePlayer();
  const dispatch = useAppDispatch();
  const ownUnit = useAppSelector(selectWeightUnit);
  const slot = { workoutId, ...placeInLog(workoutExercise, exercise) };
  const entry = useAppSelector(({ exercises }) => {
    const log = findLog(exercises.exercises, workoutId);
    return log && findEntry(log, slot);
  });
  const shown = entry?.sets.length ? entry.sets : (workoutExercise.sets ?? []);
  const sets = shown.map((set) => inOwnUnit(set, ownUnit));
  const notes = entry?.notes ?? [];
  const [note] = notes;
  const edit = { ...slot, sets };

  /** A set more or less changes the way through the workout, and is saved at once. */
  const changeCount = (event: string, by: 1 | -1) => {
    Analytics.track(event, {
      'Exercise ID': exercise.id,
      'Exercise Name': exercise.name,
      'Exercise Group': slot.exerciseGroup || 'null',
      'Exercise Type': slot.exerciseType || 'null',
      Offline: isOffline,
      'Previous Number Of Sets': sets.length,
      'New Number Of Sets': sets.length + by,
    });
    player.setsChanged();
    player.saveLog();
  };

  return {
    sets,
    note: note?.content ?? '',
    setWeight: (index: number, weight: string) =>
      dispatch(updateSetWeight({ ...edit, index, weight })),
    setReps: (index: number, reps: number) => dispatch(updateSetReps({ ...edit, index, reps })),
    setTime: (index: number, time: number) => dispatch(updateSetTime({ ...edit, index, time })),
    setUnit: (metric: 'kg' | 'lbs') => dispatch(updateSetMetric({ ...edit, index: 0, metric })),
    addSet: () => {
      dispatch(addSet(edit));
      changeCount('Set Added', 1);
    },
    removeSet: (index: number) => {
      dispatch(removeSet({ ...edit, index }));
      changeCount('Set Removed', -1);
    },
    setNote: (content: string) => {
      const now = Date.now();
      dispatch(
        note?.tempId
          ? updateNote({ ...slot, notes, tempId: note.tempId, note: { content, updated_at: now } })
          : addNote({ ...slot, notes, note: { content, created_at: now } }),
      );
    },
  };
}

export type LoggedExercise = ReturnType<typeof useLoggedExercise>;
