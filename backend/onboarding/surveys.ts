import { ICON_TYPE } from '../../src/design/icons/iconType';
import { trainerCover } from '../media/trainers';

type Answer = { id: string; title: string; subtitle?: string; icon?: ICON_TYPE; image?: string };

const answer = ({ subtitle, icon, image, ...rest }: Answer) => ({
  ...rest,
  subtitle: subtitle ?? null,
  icon: icon ?? null,
  image: image ?? null,
  displayType: icon ? 'TITLE_AND_ICON' : image ? 'TITLE_AND_IMAGE' : 'TITLE_AND_SUBTITLE',
});

const small = { shape: 'square' } as const;

/** What a new member is asked before she gets a program. */
export const surveys = [
  {
    id: 'goal',
    questionText: 'What brings you here?',
    tagLabel: 'Goal',
    hasFitnessLevel: false,
    answers: [
      answer({ id: 'goal-strength', title: 'Get stronger', icon: ICON_TYPE.Strength }),
      answer({ id: 'goal-fit', title: 'Feel fit every day', icon: ICON_TYPE.Stamina }),
      answer({ id: 'goal-run', title: 'Learn to run', icon: ICON_TYPE.Endurance }),
      answer({ id: 'goal-pregnancy', title: 'Train through pregnancy', icon: ICON_TYPE.Pregnant }),
      answer({ id: 'goal-birth', title: 'Come back after birth', icon: ICON_TYPE.Heart }),
    ],
    skipSurveyQuestionForAnswers: [],
  },
  {
    id: 'level',
    questionText: 'How much do you train now?',
    tagLabel: 'Fitness level',
    hasFitnessLevel: true,
    answers: [
      answer({
        id: 'level-beginner',
        title: 'Beginner',
        subtitle: 'Hardly ever, or not for a while',
      }),
      answer({ id: 'level-intermediate', title: 'Intermediate', subtitle: 'Once or twice a week' }),
      answer({
        id: 'level-advanced',
        title: 'Advanced',
        subtitle: 'Three times a week, for months',
      }),
    ],
    skipSurveyQuestionForAnswers: [
      { id: 'goal-pregnancy' },
      { id: 'goal-run' },
      { id: 'goal-birth' },
    ],
  },
  {
    id: 'place',
    questionText: 'Where will you train?',
    tagLabel: 'Place',
    hasFitnessLevel: false,
    answers: [
      answer({
        id: 'place-home',
        title: 'At home',
        image: trainerCover('devuru', 'fullBody', small),
      }),
      answer({
        id: 'place-gym',
        title: 'In a gym',
        image: trainerCover('derud', 'strength', small),
      }),
      answer({
        id: 'place-both',
        title: 'A bit of both',
        image: trainerCover('nevra', 'rowing', small),
      }),
    ],
    skipSurveyQuestionForAnswers: [{ id: 'goal-pregnancy' }, { id: 'goal-run' }],
  },
];
