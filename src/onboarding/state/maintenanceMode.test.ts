import { maintenanceModeReducer, setMaintenanceMode } from './maintenanceMode';

const closed = maintenanceModeReducer(undefined, { type: 'start' });

test.each([
  ['an answer without a record', undefined, true, true],
  ['Apple closed', { isAppleSsoEnabled: false }, false, true],
  ['a text in place of a switch', { isGoogleSsoEnabled: 'false' as never }, true, true],
])('roads to sign in after %s', (_answer, record, isAppleSsoEnabled, isGoogleSsoEnabled) => {
  const state = maintenanceModeReducer(closed, setMaintenanceMode(record));
  expect(state).toEqual({ ...closed, isAppleSsoEnabled, isGoogleSsoEnabled });
});
