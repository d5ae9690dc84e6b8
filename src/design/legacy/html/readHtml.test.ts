/*
 * Feeds HTML strings, many of them broken or cut short, to `readHtml` and compares the blocks that
 * come back. `read` removes each `at` on the way through JSON, so a case need not count positions
 * in its source. `text` builds the common paragraph block, and most cases are rows of one table
 * with a title, a source and the expected blocks. A separate case covers the limit on nesting.
 */
import { readHtml } from './readHtml';

/** The blocks without their places in the source. */
const read = (html: string) =>
  JSON.parse(JSON.stringify(readHtml(html), (key, value) => (key === 'at' ? undefined : value)));

/**
 * A paragraph outside any list. Headings and list items spread it and set `heading`, `depth` or
 * `marker` after it, so the later keys win. It needs no `marker`, because JSON drops keys that are
 * undefined.
 */
const text = (...runs: object[]) => ({ kind: 'text', depth: 0, runs });

test.each([
  [
    'marked words',
    '<p>Eat <b>well</b>,\n <EM>sleep</EM> well &amp; move</p>',
    [
      text(
        { text: 'Eat ' },
        { text: 'well', bold: true },
        { text: ', ' },
        { text: 'sleep', italic: true },
        { text: ' well & move' },
      ),
    ],
  ],
  [
    'lists',
    '<h2>Plan</h2><ol><li>Warm up<li>Run<ul><li>slowly</li></ul></ol>',
    [
      { ...text({ text: 'Plan' }), heading: 2 },
      { ...text({ text: 'Warm up' }), depth: 1, marker: '1.' },
      { ...text({ text: 'Run' }), depth: 1, marker: '2.' },
      { ...text({ text: 'slowly' }), depth: 2, marker: '•' },
    ],
  ],
  ['the lines of plain text', 'I < 3 you\nall', [text({ text: 'I < 3 you\nall' })]],
  [
    'a mention',
    'Hi <TagUser>Ana</TagUser>!',
    [text({ text: 'Hi ' }, { text: 'Ana', tag: 'taguser' }, { text: '!' })],
  ],
  [
    'a text cut off in a tag, with its open marker',
    '<p>Read <a href="https://exa...<moretext>Read More<moretext>',
    [text({ text: 'Read ...' }, { text: 'Read More', tag: 'moretext' })],
  ],
  [
    'a text cut off in an entity',
    'Salt &am...<moretext>Read More<moretext>',
    [text({ text: 'Salt ...' }, { text: 'Read More', tag: 'moretext' })],
  ],
  [
    'a text cut off in what is not read',
    '<p>Salt</p><style>p { color...<moretext>Read More<moretext>',
    [text({ text: 'Salt' }), text({ text: '...' }, { text: 'Read More', tag: 'moretext' })],
  ],
  [
    'the marker after the whole text',
    'All of it. <moretext> Read Less<moretext>',
    [text({ text: 'All of it. ' }, { text: 'Read Less', tag: 'moretext' })],
  ],
  [
    'scripts and unknown tags',
    '<script>alert("<p>1</p>")</script><marquee onclick="x()">Hello</marquee><iframe src="//x">',
    [text({ text: 'Hello' })],
  ],
  [
    'links',
    '<a href=" https://a.example ">a</a><a href="javascript:x()">b</a><a href="rivazuru://c">c</a>',
    [text({ text: 'a', link: 'https://a.example' }, { text: 'b' }, { text: 'c' })],
  ],
  [
    'pictures',
    '<img src="https://a.example/1.png" alt="A squat"><img src="file:///secret">',
    [{ kind: 'image', address: 'https://a.example/1.png', description: 'A squat' }],
  ],
  [
    "an element's own colours, not its face",
    '<span style="font-family: Comic; color: #f00; letter-spacing: 9px">Red</span>',
    [text({ text: 'Red', color: '#f00' })],
  ],
])('%s', (_what, html, blocks) => {
  // The whole list is compared, so a surplus block fails as well, such as one for the `file:`
  // picture.
  expect(read(html)).toEqual(blocks);
});

test('thousands of open tags are read as fifty', () => {
  // The stack begins with one root entry and takes no more once it is longer than 50, so 50 of the
  // 5000 lists are opened and the text stands at depth 50.
  expect(read(`${'<ul>'.repeat(5000)}Text`)).toEqual([{ ...text({ text: 'Text' }), depth: 50 }]);
});
