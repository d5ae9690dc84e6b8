import { useState } from 'react';
import { deactivateUserFcmToken } from '@/services/push/deviceRegistration';
import { logoutUser } from '@/shell/session/logoutUser';

/** Signs the member out. This device gets no more messages for her, if the server can be told. */
export function useLogOut() {
  const [isLoggingOut, setLoggingOut] = useState(false);

  const logOut = async () => {
    setLoggingOut(true);
    await deactivateUserFcmToken().catch(() => setLoggingOut(false));
    await logoutUser(true);
  };

  return { isLoggingOut, logOut };
}
