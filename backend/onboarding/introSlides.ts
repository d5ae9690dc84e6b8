import { cover } from '../media/cover';
import { trainerCover } from '../media/trainers';

export const introSlides = [
  {
    id: 'strength',
    title: 'Every rep counts',
    subtitle: 'From day one',
    description: 'Start where you are. Your program grows with you, one workout at a time.',
    image: trainerCover('derud', 'strength', { shape: 'greeting' }),
  },
  {
    id: 'guidance',
    title: 'A coach in your ear',
    subtitle: 'Set by set',
    description:
      'Press start and just move. Your trainer counts you in and tells you when to rest.',
    image: trainerCover('pell', 'running', {
      shape: 'greeting',
      beside: ['headphone', 'stopwatch'],
    }),
  },
  {
    id: 'food',
    title: 'Eat well, lift more',
    subtitle: 'Day by day',
    description: 'A week of meals for your goal and your taste, with the shopping list ready.',
    image: cover({
      shape: 'greeting',
      gradient: 'cream',
      figure: 'green-salad',
      beside: ['avocado', 'strawberry'],
    }),
  },
  {
    id: 'community',
    title: 'Never train alone',
    subtitle: 'Side by side',
    description: 'Join a challenge, share a win, ask anything. We are in this together.',
    image: trainerCover('coria', 'yoga', {
      shape: 'greeting',
      beside: ['heart-on-fire', 'trophy'],
    }),
  },
];
