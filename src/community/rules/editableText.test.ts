import { editableText } from './editableText';

test.each([
  [
    'paragraphs, lines and mentions',
    '<p>Thanks <TagUser>tola.strong</TagUser>!<br>See you</p><p>Maya</p>',
    'Thanks @tola.strong!\nSee you\n\nMaya',
  ],
  ['signs and markup', '<p>5 &lt; 6 &amp; <b>bold</b></p><hr>', '5 < 6 & bold'],
  ['plain text', 'One\nTwo', 'One\nTwo'],
  ['nothing', '', ''],
])('%s', (_what, stored, text) => {
  expect(editableText(stored)).toBe(text);
});
