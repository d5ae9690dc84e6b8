import type { trainers } from '../media/trainers';

export type TrainerKey = keyof typeof trainers;

export const trainerIds: Record<TrainerKey, number> = {
  derud: 1,
  devuru: 2,
  coria: 3,
  pell: 4,
  nevra: 5,
};
