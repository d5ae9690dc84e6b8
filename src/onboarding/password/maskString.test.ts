import { maskString } from './maskString';

test.each([
  ['mayalindqvist', [0.1, 0.8, 0.1, 0.9], 'm*y*lindqvist'],
  ['maya', [], '*ay*'],
  ['m', [], '**'],
  ['', [], '**'],
  ['ma*ya', [], 'ma*ya'],
])('%s, masked', (text, draws, masked) => {
  const left = [...draws];
  expect(maskString(text, () => left.shift() ?? 0)).toBe(masked);
});
