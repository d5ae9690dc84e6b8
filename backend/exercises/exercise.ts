import type { Exercise } from '../../src/workout/types';
import { moveMedia } from '../media/moves/moveMedia';
import type { MoveName } from '../media/moves/moves';
import { type TrainerKey, trainerIds } from '../trainers/trainerIds';
import { type EquipmentName, equipment } from './equipment';

type Muscle =
  | 'Glutes'
  | 'Quads'
  | 'Hamstrings'
  | 'Calves'
  | 'Inner thighs'
  | 'Chest'
  | 'Back'
  | 'Lower back'
  | 'Shoulders'
  | 'Biceps'
  | 'Triceps'
  | 'Abs'
  | 'Obliques'
  | 'Hips'
  | 'Full body';

type Wish = {
  id: number;
  name: string;
  /** How it looks. */
  move: MoveName;
  how: string;
  /** The muscles it is for, the main one first, and those that help. */
  works: readonly [Muscle, ...Muscle[]];
  helps?: readonly Muscle[];
  needs?: readonly EquipmentName[];
  eachSide?: boolean;
  hiit?: boolean;
};

const named = (names: readonly string[]) => names.map((name) => ({ name }));

/** An exercise as the REST API shows it, but for the others that can take its place. */
export const exercise = ({ id, name, move, how, works, helps = [], needs = [], ...more }: Wish) =>
  ({
    id,
    name,
    description: how,
    muscle_group: { name: works[0] },
    primary_muscles: named(works),
    secondary_muscles: named(helps),
    equipment_needed: equipment(needs),
    requires_both_sides: more.eachSide ?? false,
    hiit_exercise: more.hiit ?? false,
    ...moveMedia('derud', move),
    exercise_assets: Object.entries(trainerIds).map(([trainer, trainerId]) => ({
      trainer: { id: trainerId },
      ...moveMedia(trainer as TrainerKey, move),
    })),
  }) satisfies Exercise;
