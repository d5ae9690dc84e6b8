import { createReducer } from '@reduxjs/toolkit';

const NOTE_DOWNLOADS = 'NOTE_DOWNLOADS';
export const noteDownloads = (paths: string[]) => ({ type: NOTE_DOWNLOADS, paths }) as const;

const none: string[] = [];

/** The paths of the files that are being downloaded: if the app ends meanwhile, nothing else names them. */
export const downloadsReducer = createReducer(none, (builder) => {
  builder.addCase(NOTE_DOWNLOADS, (_, { paths }: ReturnType<typeof noteDownloads>) => paths);
});
