import { type Cover, cover } from './cover';
import { type SkinTone, training } from './figures';

type Trainer = {
  name: string;
  speciality: keyof typeof training;
  /** She looks the same in every drawing: each skin tone comes with its own hair. */
  tone: SkinTone;
  gradient: Cover['gradient'];
};

/** The trainers of the brand. */
export const trainers = {
  derud: { name: 'Derud Corvel', speciality: 'strength', tone: 'medium', gradient: 'ocean' },
  devuru: { name: 'Devuru Verani', speciality: 'fullBody', tone: 'medium-dark', gradient: 'flame' },
  coria: { name: 'Coria Arlen', speciality: 'yoga', tone: 'light', gradient: 'night' },
  pell: { name: 'Pell Holmby', speciality: 'running', tone: 'medium-light', gradient: 'blush' },
  nevra: { name: 'Nevra Temba', speciality: 'rowing', tone: 'dark', gradient: 'lagoon' },
} as const satisfies Record<string, Trainer>;

/** The cover of a workout or a program: its trainer at that training. */
export function trainerCover(
  trainer: keyof typeof trainers,
  kind: keyof typeof training,
  picture: Pick<Cover, 'shape' | 'beside' | 'shade'>,
) {
  const { tone, gradient } = trainers[trainer];
  return cover({ ...picture, gradient, figure: `${training[kind]}-${tone}` });
}

export function trainerPortrait(trainer: keyof typeof trainers) {
  const { tone, gradient } = trainers[trainer];
  return cover({ shape: 'portrait', gradient, figure: `woman-${tone}` });
}
