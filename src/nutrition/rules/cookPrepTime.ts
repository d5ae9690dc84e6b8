import type { PickerValue } from '@/components/pickers/activePicker';

const upTo = (last: number) => Array.from({ length: last + 1 }, (_, value) => String(value));

/** Columns for the time that a recipe takes: hours and minutes, each with its name beside it. */
export const DEFAULT_COOKING_HOUR_MINUTES_PICKER = [
  ['', ...upTo(99)],
  ['Hour'],
  ['', ...upTo(59)],
  ['Minute'],
];

/** What the columns stand on for a number of minutes. */
export const getMinutesConvertedToCookPrepTimePicker = (minutes?: number | null) =>
  minutes && minutes > 0
    ? [String(Math.floor(minutes / 60)), '', String(minutes % 60), '']
    : ['', '', '', ''];

/** Undefined when neither hours nor minutes were picked. */
export function convertPickedCookPrepTimeToMinutes(values: readonly PickerValue[]) {
  const [hours = '', , minutes = ''] = values;
  if (values.length < 4 || (hours === '' && minutes === '')) return undefined;
  return 60 * wholeNumber(hours) + wholeNumber(minutes);
}

const wholeNumber = (value: PickerValue) => Number.parseInt(String(value), 10) || 0;
