import app from '../../app.config';
import { externalAddress } from './externalAddress';

test.each([
  'https://example.com/terms?a=1#b',
  'HTTP://EXAMPLE.COM',
  'mailto:help@example.com',
  'tel:+4930123456',
  `${app.scheme}://DeepLink/Meal/5`,
])('%s may be opened', (address) => {
  expect(externalAddress(` ${address}\n`)).toBe(address);
});

test.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'java\nscript:alert(1)',
  '\u0001javascript:alert(1)',
  'javascript://example.com/%0Aalert(1)//https://',
  'data:text/html,<script>alert(1)</script>',
  'file:///etc/hosts',
  'intent://example.com#Intent;end',
  'example.com',
  '',
])('%j is refused', (address) => {
  expect(externalAddress(address)).toBeNull();
});
