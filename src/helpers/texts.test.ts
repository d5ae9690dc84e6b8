/*
 * Checks the folding of long descriptions, the initials of a name and the e-mail check, mostly at
 * their edges.
 */
import { extractNameInitials, getCollapsibleDescriptionText, isValidEmail } from './texts';

// The limit is 5: "Five." has exactly five characters and stays whole, while "Longer" has six and
// is cut to "Longe".
test.each([
  ['short enough', 'Five.', false, 'Five.'],
  ['folded', 'Longer', false, 'Longe...<moretext>Read More<moretext>'],
  ['unfolded', 'Longer', true, 'Longer <moretext> Read Less<moretext>'],
])('a description that is %s', (_state, text, expanded, shown) => {
  expect(getCollapsibleDescriptionText(text, 5, expanded)).toBe(shown);
});

// Only the first letter of each argument counts, so "Marie Lee" within the first name adds
// nothing.
test.each([
  ['Anna Marie Lee', 'Ray', 'AR'],
  ['anna', undefined, 'A'],
  [null, null, ''],
])('initials of %s %s', (first, last, initials) => {
  expect(extractNameInitials(first, last)).toBe(initials);
});

test('an absent address is no e-mail address', () => {
  expect(isValidEmail('ana.lee+gym@mail.example')).toBe(false);
  expect(isValidEmail('ana.lee+gym@example.com')).toBe(true);
  expect(isValidEmail(undefined)).toBe(false);
});
