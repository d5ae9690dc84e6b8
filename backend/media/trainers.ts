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
  lina: { name: 'Lina Corvel', speciality: 'strength', tone: 'medium', gradient: 'ocean' },
  asha: { name: 'Asha Verani', speciality: 'fullBody', tone: 'medium-dark', gradient: 'flame' },
  mika: { name: 'Mika Arlen', speciality: 'yoga', tone: 'light', gradient: 'night' },
  freya: { name: 'Freya Holmby', speciality: 'running', tone: 'medium-light', gradient: 'blush' },
  zola: { name: 'Zola Temba', speciality: 'rowing', tone: 'dark', gradient: 'lagoon' },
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
