import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';
import { updateUserProfile } from '@/services/profile/profile';
import type { UserProfile } from '@/services/profile/UserProfile';
import type { AppDispatch } from '@/store/store';

/** Tells whether the server took the changes, and her if not. */
export const changeProfile = (changes: Partial<UserProfile>) => async (dispatch: AppDispatch) => {
  try {
    await dispatch(updateUserProfile(changes));
    return true;
  } catch {
    alert(Errors.ERROR, Errors.GENERIC);
    return false;
  }
};
