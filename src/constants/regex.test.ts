import { regex } from './regex';

test('the same text gives the same answer each time', () => {
  const posts = ['<b>Ana</b> well done', '<b>Mia</b> you too', 'no mention'];
  expect(posts.map((post) => regex.userTag.test(post))).toEqual([true, true, false]);
  expect(posts.map((post) => regex.userTag.test(post))).toEqual([true, true, false]);
});

test.each([
  ['first.last+gym@mail.example.co', true],
  ['a@b.c', false],
  ['a@b.museum', false],
  ['a@b.c_m', false],
  ['to: a@b.com', false],
])('%s is an e-mail address: %s', (text, valid) => {
  expect(regex.emailRegex.test(text)).toBe(valid);
});

test.each([
  ['12', true],
  ['12,', true],
  ['12.5', true],
  ['.5', false],
  ['1.2.3', false],
  ['', false],
])('"%s" is a number: %s', (text, valid) => {
  expect(regex.numerics.test(text)).toBe(valid);
});

test('a replacement takes every occurrence', () => {
  expect('@ana @mia well done @zoe'.replace(regex.tagUserName, '')).toBe('well done @zoe');
  expect('Oats (100 g) (½ cup)'.replace(regex.ingredientNameSuffix, '')).toBe('Oats  (½ cup)');
  expect('a:b?c'.replace(regex.deviceImgPathName, '_')).toBe('a_b_c');
});
