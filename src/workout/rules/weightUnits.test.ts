import {
  getWeightUnitForMeasurementSystem,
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

test("a result takes the unit of the member's profile", () => {
  expect(['IMPERIAL', 'METRIC', undefined].map(getWeightUnitForMeasurementSystem)).toEqual([
    'lbs',
    'kg',
    'kg',
  ]);
});
