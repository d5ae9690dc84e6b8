import {
  convertPickedCookPrepTimeToMinutes,
  getMinutesConvertedToCookPrepTimePicker,
} from './cookPrepTime';

test.each([
  [90, ['1', '', '30', '']],
  [120, ['2', '', '0', '']],
  [0, ['', '', '', '']],
  [undefined, ['', '', '', '']],
])('%s minutes stand on %j', (minutes, values) => {
  expect(getMinutesConvertedToCookPrepTimePicker(minutes)).toEqual(values);
});

test.each([
  [['1', 'Hour', '30', 'Minute'], 90],
  [['', 'Hour', 30, 'Minute'], 30],
  [[2, 'Hour', '', 'Minute'], 120],
  [['0', 'Hour', '0', 'Minute'], 0],
  [['', 'Hour', '', 'Minute'], undefined],
  [['1', 'Hour', '30'], undefined],
])('%j picked are %s minutes', (values, minutes) => {
  expect(convertPickedCookPrepTimeToMinutes(values)).toBe(minutes);
});
