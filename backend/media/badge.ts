import type { Cover } from './cover';
import { type Figure, figures } from './figures';
import { gradients } from './gradients';

/** What members collect: a medal with a figure on it. */
export type Medal = { gradient: Cover['gradient']; figure: Figure };

/** Its pictures and animations, each under a file name that no other medal has. */
export function badgeMedia({ gradient, figure }: Medal) {
  const file = `${gradient}_${figure}`;
  return {
    badgeEmptyImageUrl: `/media/badges/untouched/${file}.png`,
    badgeCompletedImageUrl: `/media/badges/earned/${file}.png`,
    badgeCompleteAnimationUrl: `/media/badges/arriving/${file}.json`,
    badgeCompleteIdleAnimationUrl: `/media/badges/resting/${file}.json`,
    badgeModalAnimationUrl: `/media/badges/celebrated/${file}.json`,
  };
}

/** For several badges at once. */
export const SEVERAL_BADGES = '/media/badges/several.json';

/** The badge of a competition, which fills up in sixteen steps. */
export const competitionBadge = ({ gradient, figure }: Medal) =>
  `/media/badges/filling/${gradient}_${figure}.json`;

/** The medal that a file name stands for; undefined unless all of it is known. */
export function readMedal(file: string): Medal | undefined {
  const [, gradient = '', figure = ''] = /^(\w+?)_([\w-]+)\.\w+$/.exec(file) ?? [];
  if (!Object.hasOwn(gradients, gradient) || !figures.includes(figure as Figure)) return undefined;
  return { gradient: gradient as Medal['gradient'], figure: figure as Figure };
}
