import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';

// The hosted sign-in page is not connected yet. The server shows the buttons only when it turns them on.
const notYet = async () => alert(Errors.ERROR, Errors.GENERIC);

export const authWithGoogle = notYet;
export const authWithApple = notYet;
