import { createReducer } from '@reduxjs/toolkit';
import { LOGOUT, STORE_TRAINERS } from '@/store/actionTypes';

export type Trainer = {
  id: number;
  first_name: string;
  last_name: string;
  /** Addresses of her portrait and of the picture over her page. */
  image_profile: string;
  image_bio: string;
  long_biography: string;
  live_workouts_biography: string;
  has_ondemand_workout: boolean;
  program_information?: { program_description: string } | null;
  /** Not published yet. */
  draft?: boolean;
};

export type People = { trainers: Trainer[] };

export const storeTrainers = (trainers: Trainer[]) =>
  ({ type: STORE_TRAINERS, payload: trainers }) as const;

const initialState: People = { trainers: [] };

export const peopleReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(STORE_TRAINERS, ({ trainers }, { payload }: ReturnType<typeof storeTrainers>) => {
      // The order of the first answer stays.
      for (const trainer of payload) {
        const place = trainers.findIndex(({ id }) => id === trainer.id);
        trainers[place < 0 ? trainers.length : place] = trainer;
      }
    })
    .addCase(LOGOUT, () => initialState);
});
