import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { uuid } from '@/helpers/uuid';
import { ADD_NOTE, REMOVE_NOTE, UPDATE_NOTE } from '@/store/actionTypes';
import type { ExerciseNote } from '../types';
import { editedEntry, type LoggedSlot, type WorkoutLogs } from './logEntry';

/** An edit goes out from the notes that the member sees. */
type NoteEdit = LoggedSlot & { notes?: ExerciseNote[] };

export const addNote = (edit: NoteEdit & { note: Pick<ExerciseNote, 'content' | 'created_at'> }) =>
  ({ type: ADD_NOTE, payload: { ...edit, tempId: uuid() } }) as const;
export const updateNote = (
  edit: NoteEdit & { tempId: string; note: Pick<ExerciseNote, 'content' | 'updated_at'> },
) => ({ type: UPDATE_NOTE, payload: edit, at: Date.now() }) as const;
export const removeNote = (edit: NoteEdit & { tempId: string }) =>
  ({ type: REMOVE_NOTE, payload: edit }) as const;

export function noteCases(builder: ActionReducerMapBuilder<WorkoutLogs>) {
  builder
    .addCase(ADD_NOTE, (logs, { payload }: ReturnType<typeof addNote>) => {
      const { notes = [], note, tempId } = payload;
      editedEntry(logs, payload).notes = [...notes, { ...note, tempId, savedToDB: false }];
    })
    .addCase(UPDATE_NOTE, (logs, { payload, at }: ReturnType<typeof updateNote>) => {
      const { notes = [], note, tempId } = payload;
      const edit = { content: note.content, created_at: at, updated_at: at, savedToDB: false };
      editedEntry(logs, payload).notes = notes.map((earlier) =>
        earlier.tempId === tempId ? { ...earlier, ...edit } : earlier,
      );
    })
    .addCase(REMOVE_NOTE, (logs, { payload }: ReturnType<typeof removeNote>) => {
      const { notes = [], tempId } = payload;
      editedEntry(logs, payload).notes = notes.filter((note) => note.tempId !== tempId);
    });
}
