/**
 * Turns whole numbers into English words and back, through two tables in which a word's place
 * gives its value: the index itself in this one, ten times the index in `TENS`. Reordering either
 * breaks both directions.
 */
const BELOW_TWENTY = [
  '',
  'one',
  'two',
  'three',
  'four',
  'five',
  'six',
  'seven',
  'eight',
  'nine',
  'ten',
  'eleven',
  'twelve',
  'thirteen',
  'fourteen',
  'fifteen',
  'sixteen',
  'seventeen',
  'eighteen',
  'nineteen',
];
/**
 * The two blanks keep each word at its tens digit, so that index 4 is forty.
 */
const TENS = ['', '', 'twenty', 'thirty', 'forty', 'fifty', 'sixty', 'seventy', 'eighty', 'ninety'];

/** A whole number below 1000 in words. A blank follows every word: "twenty one ". */
export function numToWords(number?: number | null) {
  if (!number) return '';
  if (number > 999) return 'overflow';
  const hundreds = Math.floor(number / 100);
  const rest = number % 100;
  // Parts that do not apply become 0, false or an empty text, which the filter drops. 340 has 3
  // hundreds and a rest of 40: "three hundred", "and", "forty", then a blank for the digit 0.
  const words = [
    hundreds && `${BELOW_TWENTY[hundreds]} hundred`,
    hundreds && rest && 'and',
    rest >= 20 && TENS[Math.floor(rest / 10)],
    BELOW_TWENTY[rest < 20 ? rest : rest % 10],
  ];
  return words
    .filter(Boolean)
    .map((word) => `${word} `)
    .join('');
}

/** The number that English words or digits name, in either case; nothing for other texts. */
export function wordsToNumber(text: string): number | undefined {
  let number = 0;
  for (const word of text
    .trim()
    .toLowerCase()
    .split(/[\s-]+/)) {
    if (word === 'and') continue;
    // Multiplies all that was read so far: "three hundred and forty" runs through 3, 300 and 340.
    if (word === 'hundred') {
      number *= 100;
      continue;
    }
    const value = numberOf(word);
    if (value === undefined) return undefined;
    number += value;
  }
  return number;
}

function numberOf(word: string) {
  if (/^\d+$/.test(word)) return Number(word);
  if (word === 'zero') return 0;
  // Index 0 is the blank entry, so `> 0` turns away an empty text as well as an unknown word,
  // which gives -1.
  if (BELOW_TWENTY.indexOf(word) > 0) return BELOW_TWENTY.indexOf(word);
  return TENS.indexOf(word) > 0 ? TENS.indexOf(word) * 10 : undefined;
}
