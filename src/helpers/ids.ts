import { type Moment, toDate } from './dates';
import { range } from './lists';

/** A short id for what stays on the screen: xxxx-xxxx-xxxx. What is stored or sent takes a `uuid`. */
export function guid(suffix = '') {
  let time = Date.now();
  const digits = range(12).map(() => {
    const digit = Math.floor((time + Math.random() * 16) % 16);
    time = Math.floor(time / 16);
    return digit.toString(16);
  });
  const id = digits.join('').replace(/(.{4})(?=.)/g, '$1-');
  return suffix ? `${id}-${suffix}` : id;
}

const BASE_32 = '0123456789ABCDEFGHJKMNPQRSTVWXYZ';

/** An id that sorts by its date. Its time field counts seconds, not milliseconds. */
export function getUlid(date: Moment) {
  const seconds = Math.floor(toDate(date).getTime() / 1000);
  if (Number.isNaN(seconds)) throw new RangeError('An id needs a valid date');
  const time = range(10).map((place) => BASE_32[Math.floor(seconds / 32 ** (9 - place)) % 32]);
  const random = range(16).map(() => BASE_32[Math.floor(Math.random() * 32)]);
  return [...time, ...random].join('');
}
