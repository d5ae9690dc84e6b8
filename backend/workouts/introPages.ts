/*
 * Keeps the pages shown before a workout, stored by workout id and served through the screens
 * query. So far one workout has them, the treadmill hills with id 2105. The pages are typed as
 * plain objects, so the compiler won't notice a missing field, but the schema demands a type,
 * title, subtitle and content for each.
 */
import { cover } from '../media/cover';
import { trainerCover } from '../media/trainers';
import { efforts } from './effort';

/** What a member reads before she starts a workout, by its id. */
const pages: Record<string, object[]> = {
  2105: [
    {
      type: 'custom',
      title: 'Before You Run',
      subtitle: 'Set up your treadmill',
      content:
        '<p>Put the <b>safety clip</b> on your shirt, not on the handle. Water within reach, phone where you can see it.</p><p>The first three minutes are flat and slow. If you can’t find the button for the incline yet, this is the time.</p>',
      imageUrl: cover({ shape: 'square', gradient: 'ocean', figure: 'running-shoe' }),
    },
    {
      type: 'rpe',
      title: 'Effort',
      subtitle: 'Rate it as you go',
      content: '',
      rpe: { type: 'cardio', ...efforts.cardio },
    },
    {
      type: 'how-to',
      title: 'Hills',
      subtitle: 'Lean into it',
      content:
        '<p>Shorten your steps as the hill gets steeper, and lean from your ankles instead of your hips.</p><p>Let go of the handles. If you have to hold on, take two per cent off the hill: it is the same work for your legs, and a lot less for your back.</p>',
      imageUrl: trainerCover('pell', 'running', { shape: 'square', beside: ['mountain'] }),
    },
  ],
};

/**
 * The id arrives as a string and matches because object keys are strings too. A workout without
 * pages gives an empty list.
 */
export const screens = ({ workoutId }: { workoutId: string }) =>
  Object.hasOwn(pages, workoutId) ? pages[workoutId] : [];
