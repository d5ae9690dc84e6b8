import { ImmutableText } from '@/constants/texts';

export type TrainerName = { first_name?: string | null; last_name?: string | null };

export const getTrainerFullName = (trainer?: TrainerName | null) =>
  [trainer?.first_name, trainer?.last_name].filter(Boolean).join(' ');

export const getTrainerDisplayName = (trainer?: TrainerName | null) => trainer?.first_name ?? '';

/** The trainers' first names as in "Ana, Bea & Cleo". */
export function getTrainerNamesForProgram(trainers: readonly (TrainerName | null)[] = []) {
  const names = trainers.map(getTrainerDisplayName);
  const last = names.pop() ?? '';
  return names.length ? `${names.join(', ')} & ${last}` : last;
}

/** "With Ana"; nothing when nobody is named. */
export const withNames = (names: string) => names && `${ImmutableText.WITH} ${names}`;
