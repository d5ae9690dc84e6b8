/*
 * Replays the successive contents of a masked field through `maskedText` and compares what it
 * reports after each. `enter` carries the field's text from one step to the next, since the result
 * depends on whether the text grew or shrank.
 */
import { maskedText } from './inputMask';

/** What the field reports for each text that the keyboard leaves in it. */
const enter = (mask: string, ...texts: string[]) => {
  // A null result leaves this unchanged, so the next step starts from what the field still holds.
  let text = '';
  return texts.map((next) => {
    const masked = maskedText(mask, text, next);
    text = masked ?? text;
    return masked;
  });
};

// "12" grows and gains its slash at once; "12/" is shorter than "12/3", so the slash goes too and
// "12" remains.
test('literals come with the place before them and go with it', () => {
  expect(enter('11/11', '1', '12', '12/3', '12/', '123')).toEqual([
    '1',
    '12/',
    '12/3',
    '12',
    '12/3',
  ]);
});

// Taking the first 2 out of "12/25" leaves "1/25": the slash fits no digit's place and is skipped,
// 2 moves up, and 5 follows a new slash, giving "12/5".
test.each([
  ['a paste', '11/11', ['1225'], ['12/25']],
  ['a paste that brings its literals', '11/11', ['12/25'], ['12/25']],
  ['a paste that is too long', '11/11', ['122599'], ['12/25']],
  ['a paste that does not fit', '11/11', ['1', '1a2'], ['1', '1']],
  ['a letter where a digit belongs', '11/11', ['1', '1x'], ['1', '1']],
  ['typing after the end', '11/11', ['1225', '12/256'], ['12/25', null]],
  ['a digit taken out of the middle', '11/11', ['1225', '1/25'], ['12/25', '12/5']],
  ['a mask that starts with a literal', '(11) 1', ['1', '(12'], ['(1', '(12) ']],
  ['capitals', 'A#-*', ['b', 'Bc', 'BC-d'], ['B', 'BC-', 'BC-d']],
  ['morning and afternoon', '11am', ['12', '12p', '12px'], ['12', '12p', '12pm']],
])('%s', (_what, mask, texts, reported) => {
  expect(enter(mask, ...texts)).toEqual(reported);
});
