import { useState } from 'react';
import { within } from '@/helpers/within';
import { signOut } from '@/services/identity';
import { logoutUser } from '@/shell/session/logoutUser';

/** In milliseconds. */
const LONGEST_WAIT = 5000;

/** Signs the member out, and leads away from the screen. */
export function useLogOut() {
  const [isLoggingOut, setLoggingOut] = useState(false);

  const logOut = async () => {
    setLoggingOut(true);
    // Whatever becomes of it, she can leave.
    await within(LONGEST_WAIT, signOut());
    await logoutUser(true);
  };

  return { isLoggingOut, logOut };
}
