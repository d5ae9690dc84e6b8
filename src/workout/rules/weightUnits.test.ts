import {
  getWeightUnitForMeasurementSystem,
  unitOfSet,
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

test.each([
  ['as planned', { weight: 6, weight_unit: 'kg' }, 'kg'],
  ['as she has logged it', { weight: '15', weight_unit: 'kg', metric: 'lbs' as const }, 'lbs'],
  ['without a planned weight', { weight: 0, weight_unit: 'kg' }, 'lbs'],
])('the unit of a set, %s, for a member who measures in pounds', (_how, set, unit) => {
  expect(unitOfSet(set, 'lbs')).toBe(unit);
});

test("a result takes the unit of the member's profile", () => {
  expect(['IMPERIAL', 'METRIC', undefined].map(getWeightUnitForMeasurementSystem)).toEqual([
    'lbs',
    'kg',
    'kg',
  ]);
});
