import { useState } from 'react';
import { logoutUser } from '@/shell/session/logoutUser';

/** Signs the member out, and leads away from the screen. */
export function useLogOut() {
  const [isLoggingOut, setLoggingOut] = useState(false);

  const logOut = async () => {
    setLoggingOut(true);
    await logoutUser(true);
  };

  return { isLoggingOut, logOut };
}
