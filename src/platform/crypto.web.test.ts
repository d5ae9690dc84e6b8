import { randomText, sha256 } from './crypto';

// What a browser has and jsdom lacks.
Object.defineProperty(globalThis, 'crypto', { value: require('node:crypto').webcrypto });
globalThis.TextEncoder = require('node:util').TextEncoder;

test('a proof for a sign-in service is as the services expect it', async () => {
  // The example of RFC 7636.
  expect(await sha256('dBjftJeZ4CVP-mB92K27uhbUJU1p1r_wW1gFWFOEjXk')).toBe(
    'E9Melhoa2OwvFrEMTJguCHaoeK1t8URWbuGJSstw-cM',
  );
  expect(randomText()).toMatch(/^[\w-]{43}$/);
  expect(randomText()).not.toBe(randomText());
});
