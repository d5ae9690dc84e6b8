/*
 * Keeps twelve weekly notes for one program and hands out the one for the week asked. The notes
 * are built once, when the module loads: small helpers turn plain texts into HTML strings and
 * figure names into pictures. `guide` first checks that the program exists, then picks the note by
 * its place in the array, so the order of the entries is the order of the weeks. Putting a note in
 * the middle moves the later ones on by a week.
 */
import { cover } from '../media/cover';
import { CLASS_VIDEO } from '../media/moves/moveMedia';
import { findProgram } from '../programs/programs';

/**
 * A page that belongs to a note and explains one thing in depth. `content` is HTML, made by the
 * helpers below. The video is optional: of the three pages in week five only "Breathe" has one.
 */
type HowTo = {
  title: string;
  subtitle: string;
  imageUrl: string;
  videoUrl?: string;
  content: string;
};
/**
 * A note has the same fields as a how-to page except the subtitle, which `GuideNote` in the schema
 * does not have either. Without `howTos` that field is answered with null, as for eleven of the
 * twelve weeks.
 */
type Note = Omit<HowTo, 'subtitle'> & { howTos?: HowTo[] };

/**
 * Each argument becomes a paragraph of its own, joined without anything between them. The text
 * goes in as it stands, so a literal ampersand or angle bracket has to be written as an HTML
 * entity.
 */
const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');
/**
 * Entries may hold markup, and week five uses that to set its first words in bold. The result is a
 * plain string like that of `paragraphs`, so the two can be joined with `+` in reading order.
 */
const list = (...entries: string[]) =>
  `<ul>${entries.map((entry) => `<li>${entry}</li>`).join('')}</ul>`;

/**
 * Shape and gradient are fixed here, so that the notes look alike and an entry chooses only its
 * figure.
 */
const picture = (figure: Parameters<typeof cover>[0]['figure']) =>
  cover({ shape: 'wide', gradient: 'ocean', figure });

/** The app plays by itself only what lies at this service. */
const video = `${CLASS_VIDEO}#vimeo`;

/**
 * Shared by most of the weeks. Week ten writes the same figure out in full, so a change here does
 * not reach it.
 */
const lift = 'woman-lifting-weights-medium';
/**
 * Used for weeks four and six and for the "Stop" page of week five.
 */
const rest = 'woman-getting-massage-medium';

/** Of Strong From Start, week by week. */
const strongFromStart: Note[] = [
  {
    title: 'Start light',
    imageUrl: picture(lift),
    content: paragraphs(
      'The first week is for learning. Take weights that feel almost silly, and do every repetition as if somebody filmed you.',
      'Write down what you lifted. In four weeks you will want to look back at it.',
    ),
  },
  {
    title: 'Find your feet',
    imageUrl: picture(lift),
    content: paragraphs(
      'Press your feet into the floor before each lift, big toe, little toe, heel. It sounds small. It changes everything above it.',
      'Sore? Walk, drink, sleep. It passes faster than you think.',
    ),
  },
  {
    title: 'Add a little',
    imageUrl: picture(lift),
    content: paragraphs(
      'If the last two repetitions of every set were easy last week, take the next weight up. If they were not, stay where you are for another week.',
    ),
  },
  {
    title: 'Slow down',
    imageUrl: picture(rest),
    content: paragraphs(
      'Count to three on the way down of each lift this week. The weight may drop a little. The work does not.',
      'This is the last week of the first phase, so be proud for a moment before the next one comes.',
    ),
  },
  {
    title: 'Lift with a plan',
    imageUrl: picture(lift),
    videoUrl: video,
    content:
      paragraphs(
        'A new phase, and the weights get honest. From now on the first exercise of each day is the one that counts: give it your best sets, and rest for two full minutes between them.',
        'Three things make heavy sets safe:',
      ) +
      list(
        '<b>Brace</b> before you move, not while you do',
        '<b>Breathe</b> out through the hard part',
        '<b>Stop</b> when your form goes, whatever the plan says',
      ) +
      paragraphs(
        'The next pages show you each of them. Read them once before your first workout of the week, and again on the day when a weight does not want to move.',
      ),
    howTos: [
      {
        title: 'Brace',
        subtitle: 'Make your middle a wall',
        imageUrl: picture('flexed-biceps-medium'),
        content: paragraphs(
          'Put your hands on your sides, under the ribs. Breathe into them until they move outwards. Now tighten everything under your hands, as if somebody were about to poke you.',
          'Hold that for the whole repetition, and take a new breath at the top.',
        ),
      },
      {
        title: 'Breathe',
        subtitle: 'In with ease, out with effort',
        imageUrl: picture('woman-in-lotus-position-medium'),
        videoUrl: video,
        content: paragraphs(
          'Lower the weight while you breathe in. Push, pull or stand up while you breathe out.',
          'If you lose the rhythm, stop at the top, take one breath for yourself, and go on.',
        ),
      },
      {
        title: 'Stop',
        subtitle: 'The bravest repetition',
        imageUrl: picture(rest),
        content: paragraphs(
          'A set is over when the next repetition would look different from the one before. Rounded back, knees that fall in, a weight that swings: put it down.',
          'One repetition less today is one workout more next month.',
        ),
      },
    ],
  },
  {
    title: 'Rest like you mean it',
    imageUrl: picture(rest),
    content: paragraphs(
      'Two minutes between heavy sets are long. Walk a few steps, shake out your hands, and leave the phone where it is.',
    ),
  },
  {
    title: 'One more kilo',
    imageUrl: picture(lift),
    content: paragraphs(
      'Choose one exercise this week and add the smallest weight you can find. Only one. The others can wait for their turn.',
    ),
  },
  {
    title: 'Look back',
    imageUrl: picture(lift),
    content: paragraphs(
      'Open your history and compare today with your first week. Then tell somebody about it.',
    ),
  },
  {
    title: 'The heavy weeks',
    imageUrl: picture(lift),
    content: paragraphs(
      'Fewer repetitions, more weight. Warm up longer than you want to: two light sets of the same exercise before the first one that counts.',
    ),
  },
  {
    title: 'Eat for it',
    imageUrl: picture('woman-lifting-weights-medium'),
    content: paragraphs(
      'You cannot build a house without bricks. Have something with protein at each meal this week, and a little more of everything on days with squats.',
    ),
  },
  {
    title: 'Trust it',
    imageUrl: picture(lift),
    content: paragraphs(
      'The bar looks heavier in the morning than it is. Do your warm-up sets, and decide after them.',
    ),
  },
  {
    title: 'Your best week',
    imageUrl: picture('trophy'),
    content: paragraphs(
      'Twelve weeks ago you learned to press your feet into the floor. This week you find out what they can carry. Enjoy every single repetition.',
    ),
  },
];

/**
 * Weeks count from 1 and the array from 0, so week 5 reads index 4, "Lift with a plan". Week 0 or
 * 13 finds nothing and gives a null note, as does any week of a program other than 11. A program
 * that is not found gives null in place of the whole guide, so a caller can tell the two cases
 * apart.
 */
type Asked = { id: number; weekNumber: number };

/** A program as its trainer writes about it. */
export const guide = ({ id, weekNumber }: Asked) =>
  findProgram(id) ? { note: (id === 11 && strongFromStart[weekNumber - 1]) || null } : null;
