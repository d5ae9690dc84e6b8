import { findProgram } from '../programs/programs';

/** The programs that fit an answer, the best one first. */
const fitting: Record<string, number[]> = {
  'goal-run': [13, 12],
  'goal-pregnancy': [15, 16],
  'place-home': [12, 11],
  'place-gym': [11, 14],
  'place-both': [14, 11, 12],
};

/** Programs for the answers so far; none while more has to be asked. */
export function recommendations(answerIds: readonly (string | null)[] = []) {
  const [programs = []] = answerIds.flatMap((id) => (id && fitting[id] ? [fitting[id]] : []));
  return programs.map((id, place) => ({
    id: `recommendation-${id}`,
    isPopular: place === 0,
    data: findProgram(id)?.guide,
  }));
}
