import { CardText } from '@/constants/texts/cardText';
import { getTrainerDisplayName } from '@/helpers/trainers';
import { feUnitTypeFormat } from '@/helpers/units';
import type { Guide } from '../types';

type Program = Partial<Guide>;

const LEVELS = [
  'BEGINNER',
  'INTERMEDIATE',
  'ADVANCED',
  'EXPERT',
  'OPEN_LEVEL',
  'ALL_LEVELS',
  'BEGINNER_INTERMEDIATE',
  'ADVANCED_EXPERT',
];

/** The first and the last difficulty of a program, or the only one. */
function difficultyRange({ difficulties, difficulty_mapping: mapping }: Program) {
  const offered =
    difficulties ?? (mapping ? LEVELS.filter((level) => mapping[level]) : ['BEGINNER']);
  return offered.filter((_, place) => place === 0 || place === offered.length - 1);
}

/** What a card tells of a program: trainers and difficulties, its length, and how much a week takes. */
export function programLines(program: Program) {
  const { trainer, secondary_trainer, program_duration, program_frequency, time_per_workout } =
    program;
  const trainers = [trainer, secondary_trainer].map(getTrainerDisplayName).filter(Boolean);
  const levels = difficultyRange(program).map(feUnitTypeFormat);
  return {
    main: [trainers.length > 0 && CardText.with(trainers.join(' & ')), levels.join(' - ')]
      .filter(Boolean)
      .join(' | '),
    weeks: program_duration ? CardText.weeks(program_duration) : '',
    sub: [
      program_frequency && CardText.sessionsPerWeek(program_frequency),
      time_per_workout && CardText.minutes(time_per_workout),
    ]
      .filter(Boolean)
      .join(' | '),
  };
}
