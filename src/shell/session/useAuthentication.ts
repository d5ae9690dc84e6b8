import { logoutUser } from './logoutUser';
import { startSession } from './startSession';

/** Opens the session of a member who has just signed in or signed up, and ends it. */
export const useAuthentication = () => ({ startSession, logoutUser });
