import type { MemberProgram } from './memberPrograms';
import type { Phase } from './phases';
import { findPhase, findProgram, programs } from './programs';

const FOR_ALL = ['ALL_LEVELS', 'OPEN_LEVEL'];

/** What can follow a member's program: the next one for her time of life at her level, and as often a week if it can be. */
export function programAfter({ program, variant }: MemberProgram) {
  const hers = findPhase(variant);
  const former = findProgram(program)?.guide;
  const isForHer = ({ guide }: (typeof programs)[0]) =>
    former?.is_pre_natal ? guide.is_post_natal : !guide.is_pre_natal && !guide.is_post_natal;
  const isHerLevel = ({ difficulty }: Phase) =>
    difficulty === hers?.difficulty || [difficulty, hers?.difficulty].some(isForAll);

  const place = programs.findIndex(({ guide }) => guide.id === program);
  const offers = [...programs.slice(place + 1), ...programs.slice(0, place)]
    .filter(isForHer)
    .flatMap(({ guide, phases }) => {
      const fitting = phases.filter(isHerLevel);
      const asOften = fitting.find((phase) => phase.workout_frequency === hers?.workout_frequency);
      const phase = asOften ?? fitting[0];
      return phase ? [{ guide, phase }] : [];
    });
  const [next] = offers;
  if (!next) throw new Error('There is no program for everybody.');
  return next;
}

const isForAll = (level: string | undefined) => level !== undefined && FOR_ALL.includes(level);
