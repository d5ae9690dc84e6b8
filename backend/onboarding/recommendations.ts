import { findProgram } from '../programs/programs';

/** The programs that fit an answer, the best one first. */
const fitting: Record<string, number[]> = {
  'goal-run': [13, 12],
  'goal-pregnancy': [15, 16],
  'place-home': [12, 11],
  'place-gym': [11, 14],
  'place-both': [14, 11, 12],
};

/** After a birth another place asks for another program, and nothing else does. */
const afterBirth: typeof fitting = {
  'place-home': [16, 18],
  'place-gym': [21, 18],
  'place-both': [21, 16],
};

/** "level-beginner" asks for what is offered to beginners, or to everybody. */
const isForLevel = (program: number, answer: string) =>
  !!findProgram(program)?.phases.some(
    ({ difficulty }) =>
      difficulty === 'ALL_LEVELS' || `level-${difficulty.toLowerCase()}` === answer,
  );

/** Programs for the answers so far, those at her level first; none while more has to be asked. */
export function recommendations(answerIds: readonly (string | null)[] = []) {
  const offers = answerIds.includes('goal-birth') ? afterBirth : fitting;
  const [programs = []] = answerIds.flatMap((id) => (id && offers[id] ? [offers[id]] : []));
  const level = answerIds.find((id) => id?.startsWith('level-'));
  const suiting = programs.filter((id) => !level || isForLevel(id, level));
  return [...new Set([...suiting, ...programs])].map((id, place) =>
    recommendation(id, place === 0),
  );
}

export const recommendation = (id: number, isPopular = false) => ({
  id: `recommendation-${id}`,
  isPopular,
  data: findProgram(id)?.guide,
});
