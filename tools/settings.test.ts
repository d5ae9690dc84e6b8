/*
 * Compiles a one-line read of E2E_PASSWORD with Babel, once for each of two CONFIG_ENV values, and
 * looks for the password in the resulting code.
 */
import { transformSync } from '@babel/core';

const bundled = (environment: string) => {
  Object.assign(process.env, { CONFIG_ENV: environment, E2E_PASSWORD: 'secret' });
  const caller = { name: 'metro', platform: 'node' };
  return transformSync('process.env.E2E_PASSWORD', { filename: 'settings.ts', caller })?.code;
};

test('the password of the test account is only in bundles for journeys', () => {
  expect(bundled('e2e')).toContain('secret');
  expect(bundled('production')).not.toContain('secret');
});
