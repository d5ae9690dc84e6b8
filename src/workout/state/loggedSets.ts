import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import {
  ADD_SET,
  REMOVE_SET,
  UPDATE_SET_METRIC,
  UPDATE_SET_REPS,
  UPDATE_SET_TIME,
  UPDATE_SET_WEIGHT,
} from '@/store/actionTypes';
import type { AppDispatch, RootState } from '@/store/store';
import type { TrackedSet } from '../types';
import { editedEntry, type LoggedSlot, type WorkoutLogs } from './logEntry';
import { withWeightUnit } from './weightUnit';

/** An edit goes out from the sets that the member sees, logged or planned. */
type SetsEdit = LoggedSlot & { sets: TrackedSet[] };
type SetEdit<Field extends keyof TrackedSet> = SetsEdit & { index: number } & Required<
    Pick<TrackedSet, Field>
  >;

const edited =
  <Type extends string, Payload extends SetsEdit>(type: Type, payload: Payload) =>
  (dispatch: AppDispatch, getState: () => RootState) =>
    dispatch({
      type,
      payload: { ...payload, sets: withWeightUnit(getState(), payload.sets) },
      at: Date.now(),
    });

/** What the reducers get of an edit. */
export type Edited<Edit extends (...edit: never) => (...store: never) => unknown> = ReturnType<
  ReturnType<Edit>
>;

export const addSet = (edit: SetsEdit) => edited(ADD_SET, edit);
export const removeSet = (edit: SetsEdit & { index: number }) => edited(REMOVE_SET, edit);
export const updateSetReps = (edit: SetEdit<'reps'>) => edited(UPDATE_SET_REPS, edit);
export const updateSetTime = (edit: SetEdit<'time'>) => edited(UPDATE_SET_TIME, edit);
export const updateSetWeight = (edit: SetEdit<'weight'>) => edited(UPDATE_SET_WEIGHT, edit);
export const updateSetMetric = (edit: SetEdit<'metric'>) => edited(UPDATE_SET_METRIC, edit);

export function setCases(builder: ActionReducerMapBuilder<WorkoutLogs>) {
  builder
    .addCase(ADD_SET, (logs, { payload, at }: Edited<typeof addSet>) => {
      const sets = [...payload.sets, { ...payload.sets.at(-1), savedToDB: false }];
      const entry = editedEntry(logs, payload);
      entry.sets = sets.map((set, index) => ({ ...set, order: index + 1 }));
      entry.setsMeta ??= { created_at: at };
    })
    .addCase(REMOVE_SET, (logs, { payload, at }: Edited<typeof removeSet>) => {
      const entry = editedEntry(logs, payload);
      entry.sets = payload.sets.filter((_, index) => index !== payload.index);
      entry.setsMeta ??= { created_at: at };
    })
    .addCase(UPDATE_SET_REPS, (logs, { payload, at }: Edited<typeof updateSetReps>) => {
      const { index, reps } = payload;
      editSets(logs, payload, at, { reps }, index);
    })
    .addCase(UPDATE_SET_TIME, (logs, { payload, at }: Edited<typeof updateSetTime>) => {
      const { index, time } = payload;
      editSets(logs, payload, at, { time }, index);
    })
    .addCase(UPDATE_SET_WEIGHT, (logs, { payload, at }: Edited<typeof updateSetWeight>) => {
      const { index, weight } = payload;
      editSets(logs, payload, at, { weight }, index);
    })
    // The sets of an exercise share their unit.
    .addCase(UPDATE_SET_METRIC, (logs, { payload, at }: Edited<typeof updateSetMetric>) => {
      editSets(logs, payload, at, { metric: payload.metric });
    });
}

/** Changes one set, or all of them. */
function editSets(
  logs: WorkoutLogs,
  edit: SetsEdit,
  at: number,
  change: Partial<TrackedSet>,
  only?: number,
) {
  const entry = editedEntry(logs, edit);
  entry.sets = edit.sets.map((set, index) =>
    only === undefined || only === index ? { ...set, ...change, savedToDB: false } : set,
  );
  entry.setsMeta = { created_at: at };
}
