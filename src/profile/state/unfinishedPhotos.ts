import { createReducer } from '@reduxjs/toolkit';
import { REHYDRATE_COMPLETE } from '@/store/actionTypes';

/** By the date of a new entry: whether she has left its form. */
export type UnfinishedPhotos = Record<string, boolean>;

const PHOTO_BEGUN = 'PROGRESS_PHOTO_BEGUN';
const PHOTO_LEFT = 'PROGRESS_PHOTO_LEFT';
const PHOTO_SETTLED = 'PROGRESS_PHOTO_SETTLED';
export const photoBegun = (date: number) => ({ type: PHOTO_BEGUN, date }) as const;
export const photoLeft = (date: number) => ({ type: PHOTO_LEFT, date }) as const;
export const photoSettled = (date: number | string) => ({ type: PHOTO_SETTLED, date }) as const;

const none: UnfinishedPhotos = {};

/** Entries on the server whose photo may be missing. It outlives a restart, which no form does. */
export const unfinishedPhotosReducer = createReducer(none, (builder) => {
  builder
    .addCase(PHOTO_BEGUN, (photos, { date }: ReturnType<typeof photoBegun>) => {
      photos[date] = false;
    })
    .addCase(PHOTO_LEFT, (photos, { date }: ReturnType<typeof photoLeft>) => {
      if (date in photos) photos[date] = true;
    })
    .addCase(PHOTO_SETTLED, (photos, { date }: ReturnType<typeof photoSettled>) => {
      delete photos[date];
    })
    .addCase(REHYDRATE_COMPLETE, (photos) => {
      for (const date of Object.keys(photos)) photos[date] = true;
    });
});
