import { trainers as looks, trainerCover, trainerPortrait } from '../media/trainers';
import { type TrainerKey, trainerIds } from './trainerIds';

type Story = { biography: string; classes: string; programs: string };

const stories: Record<TrainerKey, Story> = {
  derud: {
    biography:
      'Derud found the barbell at nineteen, in a cellar gym with one window. Since then she has taught thousands of women that strong is something you practise. She counts slowly and laughs loudly, and she will remind you to eat.',
    classes: 'Strength classes with clear cues and honest weights.',
    programs:
      'Build strength with three to five sessions a week, from your first squat to your heaviest.',
  },
  devuru: {
    biography:
      'Devuru was a gymnast, then a dancer, then a mother of two with fifteen minutes a day. Her workouts use everything you have and leave nothing out. Expect to smile at the point where you wanted to stop.',
    classes: 'Full-body intervals to music that does half of the work.',
    programs: 'Short, lively sessions for your whole body, with or without equipment.',
  },
  coria: {
    biography:
      'Coria teaches yoga the way other people make tea: calmly, and with great care for the details. She trained in Kyoto and Lisbon and believes that rest is a skill. Her voice alone lowers your shoulders.',
    classes: 'Flows and stretches for the start of a day, or for its end.',
    programs: 'Move well before, during and after pregnancy, and on all days between.',
  },
  pell: {
    biography:
      'Pell ran her first race in borrowed shoes and came last. She has since finished nine marathons and helped hundreds of women to their first five kilometres. She never says “just”.',
    classes: 'Running drills and cardio that you can do in a small kitchen.',
    programs: 'From the sofa to the start line, and a little faster every week.',
  },
  nevra: {
    biography:
      'Nevra rowed for her country and still gets up before the sun. She likes kettlebells, clean technique and terrible jokes. With her you do one more, and then you find out that it was the last one all along.',
    classes: 'Power and stamina, minute by minute.',
    programs: 'Kettlebells, intervals and a strong back for whatever life throws at you.',
  },
};

export function trainer(key: TrainerKey) {
  const [first_name = '', last_name = ''] = looks[key].name.split(' ');
  return {
    id: trainerIds[key],
    first_name,
    last_name,
    image_profile: trainerPortrait(key),
    image_onboarding: trainerCover(key, looks[key].speciality, { shape: 'tall' }),
    image_bio: trainerCover(key, looks[key].speciality, { shape: 'hero' }),
    long_biography: stories[key].biography,
    live_workouts_biography: stories[key].classes,
    has_ondemand_workout: true,
    program_information: { program_description: stories[key].programs },
  };
}

/** Who is new is there before the app may show her. */
const newcomer = {
  ...trainer('pell'),
  id: 6,
  first_name: 'Ilva',
  last_name: 'Sorrel',
  long_biography: 'Her story is still being written.',
  draft: true,
};

export const trainers = [
  ...(Object.keys(trainerIds) as TrainerKey[]).map((key) => ({ ...trainer(key), draft: false })),
  newcomer,
];
