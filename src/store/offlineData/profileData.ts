import { createReducer } from '@reduxjs/toolkit';
import type { UserProfile } from '@/services/profile/UserProfile';
import {
  ADD_WORKOUT_TO_FAVOURITE,
  NOTIFICATION_READ,
  NOTIFICATION_READ_ALL,
  NOTIFICATION_READ_ALL_FAILED,
  NOTIFICATION_RECEIVED,
  REMOVE_WORKOUT_FROM_FAVOURITE,
  SAVE_PROFILE_DATA,
  UPDATE_PROFILE_PICTURE,
} from '../actionTypes';

export const storeProfileData = (data: UserProfile) => ({ type: SAVE_PROFILE_DATA, data }) as const;
export const storeProfilePicture = (profile_image: string | null) =>
  ({ type: UPDATE_PROFILE_PICTURE, data: { profile_image } }) as const;

type ReadAllFailed = { type: typeof NOTIFICATION_READ_ALL_FAILED; payload: { count: number } };
type Favourite<Type> = { type: Type; payload: { workout: { id: number } } };

/** Empty while nobody is signed in. */
const initialState: Partial<UserProfile> = {};

export const profileDataReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(SAVE_PROFILE_DATA, (_, { data }: ReturnType<typeof storeProfileData>) => data)
    .addCase(
      UPDATE_PROFILE_PICTURE,
      (profile, { data }: ReturnType<typeof storeProfilePicture>) => {
        profile.profile_image = data.profile_image;
      },
    )
    .addCase(NOTIFICATION_RECEIVED, (profile) => {
      profile.num_notifications = (profile.num_notifications ?? 0) + 1;
    })
    .addCase(NOTIFICATION_READ, (profile) => {
      if (profile.num_notifications) profile.num_notifications -= 1;
    })
    .addCase(NOTIFICATION_READ_ALL, (profile) => {
      profile.num_notifications = 0;
    })
    .addCase(NOTIFICATION_READ_ALL_FAILED, (profile, { payload }: ReadAllFailed) => {
      profile.num_notifications = payload.count;
    })
    .addCase(
      ADD_WORKOUT_TO_FAVOURITE,
      (profile, { payload }: Favourite<typeof ADD_WORKOUT_TO_FAVOURITE>) => {
        profile.favourite_workouts ??= [];
        if (!profile.favourite_workouts.includes(payload.workout.id)) {
          profile.favourite_workouts.push(payload.workout.id);
        }
      },
    )
    .addCase(
      REMOVE_WORKOUT_FROM_FAVOURITE,
      (profile, { payload }: Favourite<typeof REMOVE_WORKOUT_FROM_FAVOURITE>) => {
        const place = profile.favourite_workouts?.indexOf(payload.workout.id) ?? -1;
        if (place >= 0) profile.favourite_workouts?.splice(place, 1);
      },
    );
});
