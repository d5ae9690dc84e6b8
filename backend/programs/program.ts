import type { Workout } from '../../src/workout/types';
import type { Figure, training } from '../media/figures';
import { CLASS_VIDEO } from '../media/moves/moveMedia';
import { trainerCover } from '../media/trainers';
import type { TrainerKey } from '../trainers/trainerIds';
import { trainer } from '../trainers/trainers';
import { phaseDays } from './phaseDays';
import { type Phase, phasesOfProgram } from './phases';
import type { ProgramSession } from './sessions';
import { FREQUENCIES, isTrimester, LEVELS, type Offers, TRIMESTERS } from './variants';

type Wish = {
  id: number;
  name: string;
  trainer: TrainerKey;
  second?: TrainerKey;
  picture: keyof typeof training;
  beside?: Figure[];
  summary: string;
  about: string;
  minutes: number;
  /** The weeks of each phase. */
  phases: number[];
  offers: Offers;
  /** The frequencies of an offer belong to the phases, one to each, and leave no choice. */
  phasesDiffer?: boolean;
  /** The days of a week. Who trains less often leaves out the last ones. */
  week: ProgramSession[];
  isPostNatal?: boolean;
  /** What the first phase is for, when a member may leave it out. */
  gentleStart?: string;
};

/** A program as the REST API shows it, its phases, and the workouts of each. */
export function program({
  id,
  offers,
  phases: weeks,
  gentleStart,
  phasesDiffer = false,
  ...wish
}: Wish) {
  const picture = (kind: keyof typeof training, beside?: Figure[]) =>
    trainerCover(wish.trainer, kind, { shape: 'tall', beside });
  const choices = gentleStart
    ? [
        {
          id: 1,
          title: 'Start gently',
          description: gentleStart,
          thumbnail: picture('stretching'),
          is_optional_phase: true,
        },
        {
          id: 2,
          title: 'Go straight in',
          description: 'You train already, and nothing hurts. Begin with the program itself.',
          thumbnail: picture(wish.picture),
          is_optional_phase: false,
        },
      ]
    : [];
  const phases = phasesOfProgram(id, offers, weeks, choices, phasesDiffer);

  const built = new Map<number, Workout[]>();
  function daysOf(phase: Phase) {
    const days = built.get(phase.id) ?? phaseDays(phases, phase, wish.trainer, wish.week);
    built.set(phase.id, days);
    return days;
  }

  const offered = (keys: readonly (keyof Offers)[]) =>
    Object.fromEntries(
      // In small letters, unlike those of the phases.
      keys.map((key) => [key, offers[key]?.map((days) => FREQUENCIES[days].toLowerCase()) ?? null]),
    );
  const counts = Object.values(offers).flat();
  const guide = {
    id,
    name: wish.name,
    description: wish.about,
    short_description: wish.summary,
    image: picture(wish.picture, wish.beside),
    video_preview_url: CLASS_VIDEO,
    video_tutorial: CLASS_VIDEO,
    time_per_workout: wish.minutes,
    rest_day_image: picture('recovery'),
    program_duration: weeks.reduce((sum, length) => sum + length, 0),
    program_frequency: [...new Set([Math.min(...counts), Math.max(...counts)])].join('-'),
    is_multiple_frequency: phasesDiffer,
    is_pre_natal: Object.keys(offers).some(isTrimester),
    is_post_natal: wish.isPostNatal ?? false,
    difficulty_mapping: offered(LEVELS),
    trimester_mapping: offered(TRIMESTERS),
    trainer: trainer(wish.trainer),
    secondary_trainer: wish.second ? trainer(wish.second) : null,
  };
  return { guide, phases, daysOf };
}
