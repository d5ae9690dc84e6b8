import { HTTP_STATUS_CODE_BAD_REQUEST } from '@/constants/contentModel';
import { LONGEST_UPLOAD } from '@/constants/time';
import { inOrder } from '@/helpers/inOrder';
import { formFile } from '@/platform/formFile';
import type { FetchOptions } from '@/services/api/ApiClient';
import { api } from '@/services/api/clients';
import { insist } from '@/services/api/insist';
import type { Picture } from '@/services/api/sendForm';
import { tokenStore } from '@/services/api/tokenStore';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { setBadgeCount } from '@/services/push/setBadgeCount';
import { makeRoomFor } from '@/services/session/makeRoomFor';
import { storeProfileData, storeProfilePicture } from '@/store/offlineData/profileData';
import type { AppDispatch } from '@/store/store';
import { ApiError } from './ApiError';
import type { UserProfile } from './UserProfile';

const PROFILE = '/rest-auth/user/';

/** The server takes the count of unread notifications under its singular name. */
type ProfileChanges = Partial<UserProfile> & { num_notification?: number };

/** One call after the other. Each answer is the whole record, so a late one would undo what she has changed since. */
const callProfile = (options?: FetchOptions) => (dispatch: AppDispatch) =>
  inOrder(`profile ${tokenStore.session}`, () => {
    // As an action it is not sent any more when she has left meanwhile.
    const send = () => dispatch(() => api.fetch<UserProfile | null>(PROFILE, options));
    return options ? insist(send) : send();
  });

/** Stores the member's record and tells the customer-data service what changed. */
export function saveProfileData(profile: UserProfile) {
  TrackingServices.Mparticle.setUserDetailsForMparticleProfile(profile);
  return storeProfileData(profile);
}

/** Fails with an `ApiError`; its status tells whether the session has ended. */
export const getUserProfile = () => async (dispatch: AppDispatch) => {
  const [error, response] = await dispatch(callProfile());
  const profile = response?.data;
  if (!profile?.id) {
    throw new ApiError(error ? undefined : 'ERROR_FETCHING_USER_PROFILE', {
      status: error?.status ?? HTTP_STATUS_CODE_BAD_REQUEST,
    });
  }
  await makeRoomFor(profile.id);
  if (profile.num_notifications) setBadgeCount(profile.num_notifications);
  dispatch(saveProfileData(profile));
};

/** Fails with the server's answer, which names the fields that it refuses. */
export const updateUserProfile = (changes: ProfileChanges) => async (dispatch: AppDispatch) => {
  const [error, response] = await dispatch(callProfile({ method: 'patch', payload: changes }));
  if (!response?.data?.id) throw error ?? new ApiError('ERROR_UPDATING_USER_PROFILE');
  return dispatch(saveProfileData(response.data));
};

export const updateProfilePicture =
  ({ image, type, filename }: Picture) =>
  async (dispatch: AppDispatch) => {
    const payload = new FormData();
    payload.append('profile_image', await formFile(image, filename, type));
    const [error, response] = await dispatch(
      callProfile({ method: 'patch', payload, timeout: LONGEST_UPLOAD }),
    );
    if (!response?.data) throw error ?? new ApiError('ERROR_UPLOADING_PROFILE_PICTURE');
    return dispatch(storeProfilePicture(response.data.profile_image));
  };
