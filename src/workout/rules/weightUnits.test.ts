/*
 * Checks how weight units are read, shown, sent and converted, from the spellings on a set to the
 * member's profile.
 */
import {
  getWeightUnitForMeasurementSystem,
  inOwnUnit,
  weightUnitForServer,
  weightUnitToShow,
} from './weightUnits';

test.each([
  ['kg', 'kg', 'KG'],
  ['lb', 'lbs', 'LBS'],
  ['lbs', 'lbs', 'LBS'],
  [undefined, 'kg', 'KG'],
])('a set logged in %s', (unit, shown, sent) => {
  expect([weightUnitToShow(unit), weightUnitForServer(unit)]).toEqual([shown, sent]);
});

// The last column holds just the fields that should change. The planned 30 kg make 66.14 pounds,
// rounded to 66. A weight of 0 still counts as planned, and a set with a metric comes back
// untouched.
test.each([
  ['planned', { weight: 30, weight_unit: 'kg' }, { weight: 66, metric: 'lbs' }],
  ['planned without a weight', { weight: 0, weight_unit: 'kg' }, { weight: 0, metric: 'lbs' }],
  ['that she has logged', { weight: '30', weight_unit: 'kg', metric: 'kg' as const }, {}],
])('a set %s, for a member who measures in pounds', (_how, set, inPounds) => {
  expect(inOwnUnit(set, 'lbs')).toEqual({ ...set, ...inPounds });
});

test("a result takes the unit of the member's profile", () => {
  expect(['IMPERIAL', 'METRIC', undefined].map(getWeightUnitForMeasurementSystem)).toEqual([
    'lbs',
    'kg',
    'kg',
  ]);
});
