const LABEL = /%\{(.*?)\}%/;

const whole = (word: string) => [{ word, isLabel: false }];

const wordsOf = (line: string) =>
  line.split(LABEL).flatMap((part, place) => {
    const isLabel = place % 2 === 1;
    const words = isLabel ? [part] : part.split(/\s+/);
    return words.filter(Boolean).map((word) => ({ word, isLabel }));
  });

/**
 * The lines of a text, each in its words, so that they wrap around the labels. What stands as %{…}% is one label. A
 * line without labels, or a whole text without any, stays in one piece.
 */
export const splitLabels = (text: string) =>
  LABEL.test(text)
    ? text.split('\n').map((line) => (LABEL.test(line) ? wordsOf(line) : whole(line)))
    : [whole(text)];
