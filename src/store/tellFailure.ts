import { Errors } from '@/constants/texts';
import { alert } from '@/platform/alert';

/** Tells the member what failed. It is dispatched, so that one who has left hears nothing of it any more. */
export const tellFailure =
  (text: string = Errors.GENERIC, title: string = Errors.ERROR) =>
  () =>
    alert(title, text);
