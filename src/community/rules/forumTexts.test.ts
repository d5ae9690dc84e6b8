import {
  checkContentForUsername,
  checkForumContent,
  formatForumPostDate,
  forumContentToFEFormat,
  forumDisplayName,
  getForumPostMeta,
  isAuthorCxTeamMember,
} from './forumTexts';

test.each([
  ['@anna and @ben_k! hi', '<TagUser>anna</TagUser> and <TagUser>ben_k!</TagUser> hi'],
  ['me@home.net', 'me<TagUser>home.net</TagUser>'],
  ['5 @ 10 @', '5 @ 10 @'],
  [undefined, ''],
])('%s is sent with its mentions marked', (typed, sent) => {
  expect(checkContentForUsername(typed)).toBe(sent);
});

test('stored content becomes what was typed', () => {
  expect(
    forumContentToFEFormat('<p>Hi <TagUser>ana</TagUser> and <TagUser>mia</TagUser></p>'),
  ).toBe('Hi @ana and @mia');
});

test('markup is refused, a comparison is not', () => {
  expect(checkForumContent('a <b>bold</b> word')).toEqual({
    containsForbiddenChars: true,
    errMsg: '<b>,</b> restricted characters.',
  });
  expect(checkForumContent('a < b')).toEqual({ containsForbiddenChars: false });
});

test('the line of an author', () => {
  const date = new Date(2024, 2, 5, 9, 7);
  expect(forumDisplayName({ username: 'Anna Lee' })).toBe('Anna_Lee');
  expect(getForumPostMeta(date, { username: 'Anna Lee', forum_tagline: 'Runner' })).toBe(
    'Anna_Lee | Runner 05/03/2024 9:07',
  );
  expect([undefined, null, 'soon'].map(formatForumPostDate)).toEqual(['', '', '']);
  expect(isAuthorCxTeamMember({ forum_tagline: 'COMMUNITY team' })).toBe(true);
  expect(isAuthorCxTeamMember({})).toBe(false);
});
