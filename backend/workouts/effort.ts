/*
 * Holds the texts that explain effort ratings, one for breath and one for weights, each with an
 * HTML description and a cover made while the module loads. The rpe query looks them up by type,
 * and an intro page builds the cardio one in. The texts don't store their type, so both places add
 * it themselves.
 */
import type { RPE_TYPE } from '../../src/constants/contentModel';
import type { ValueOf } from '../../src/constants/valueOf';
import { cover } from '../media/cover';

type Explanation = { title: string; description: string; imageUrl: string };

/**
 * The steps appear in the order given. Without the join, the template would put commas between the
 * list items.
 */
const scale = (steps: [from: string, feeling: string][]) =>
  `<ul>${steps.map(([from, feeling]) => `<li><b>${from}</b> ${feeling}</li>`).join('')}</ul>`;

/** What the numbers from 1 to 10 beside an exercise mean. */
export const efforts: Record<ValueOf<typeof RPE_TYPE>, Explanation> = {
  cardio: {
    title: 'How Out of Breath?',
    description: `<p>Judge by your breath, not by your speed. On a tired day the same number is a slower run.</p>${scale(
      [
        ['1–3', 'You could sing.'],
        ['4–5', 'You can talk in whole sentences.'],
        ['6–7', 'A few words at a time.'],
        ['8–9', 'One word, and it is “no”.'],
        ['10', 'Everything you have, for seconds only.'],
      ],
    )}`,
    imageUrl: cover({ shape: 'square', gradient: 'flame', figure: 'fire' }),
  },
  weights: {
    title: 'How Many Were Left?',
    description: `<p>Take the weight that leaves you with so many good reps when you put it down.</p>${scale(
      [
        ['5', 'Five or more. Use it to warm up.'],
        ['6', 'Four.'],
        ['7', 'Three. Your form is still perfect.'],
        ['8', 'Two.'],
        ['9', 'One, perhaps.'],
        ['10', 'None. Have somebody beside you.'],
      ],
    )}`,
    imageUrl: cover({ shape: 'square', gradient: 'flame', figure: 'trophy' }),
  },
};
