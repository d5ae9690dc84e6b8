/*
 * Checks a date of birth in stages: its shape, the ranges of month, day and year, then whether the
 * day exists and lies at least 16 years back. The first stage that fails supplies the message.
 */
import { addYears } from 'date-fns/addYears';
import { startOfDay } from 'date-fns/startOfDay';

const MINIMUM_AGE = 16;
const BREAKS = '\n\n';

/** Whether a date of birth, YYYY-M-D, is that of somebody old enough to sign up. */
export function dobCheck(dateOfBirth: string, now = new Date()) {
  const refused = (msg: string) => ({ msg, isValid: false });
  const parts = /^(\d{4})-(\d{1,2})-(\d{1,2})$/.exec(dateOfBirth);
  if (!parts) {
    return refused(`Please provide your date of birth using format mm/dd/yyyy${BREAKS}`);
  }

  const [, year = '', month = '', day = ''] = parts;
  if (+month < 1 || +month > 12) return refused(`Invalid Month Provided ${month}${BREAKS}`);
  if (+day < 1 || +day > 31) return refused(`Invalid day Provided ${day}${BREAKS}`);
  if (+year < 1) return refused(`Invalid Year Provided ${year}${BREAKS}`);

  const born = new Date(+year, +month - 1, +day);
  // A day past the end of its month rolls over: 2001-02-30 becomes 2 March, and 2 is not 30.
  const exists = born.getDate() === +day;
  // Somebody whose 16th birthday is today passes.
  return exists && addYears(born, MINIMUM_AGE) <= startOfDay(now)
    ? { msg: '', isValid: true }
    : refused('You must be 16 years of age or older to sign up.');
}
