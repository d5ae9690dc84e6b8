import { updateUserProfile } from '@/services/profile/profile';
import type { UserProfile } from '@/services/profile/UserProfile';
import type { AppDispatch } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';

/** Tells whether the server took the changes, and her if not: `tell` says it in other words. */
export const changeProfile =
  (changes: Partial<UserProfile>, tell = (_refusal: unknown) => tellFailure()) =>
  async (dispatch: AppDispatch) => {
    try {
      await dispatch(updateUserProfile(changes));
      return true;
    } catch (refusal) {
      dispatch(tell(refusal));
      return false;
    }
  };
