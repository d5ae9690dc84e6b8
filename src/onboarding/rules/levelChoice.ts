import { dedupe } from '@/helpers/lists';
import { splitFirstLowLineToNum } from '@/helpers/workoutFrequency';
import type { Offers } from '@/programs/types';

/** How often a week she can train, all levels or trimesters together, and which of it the chosen one leaves out. */
export function frequenciesOf(mapping: Offers | null | undefined, level: string | null) {
  const times = (key: string) => splitFirstLowLineToNum(key) ?? 0;
  const frequencies = dedupe(Object.values(mapping ?? {}).flatMap((keys) => keys ?? [])).sort(
    (one, other) => times(one) - times(other),
  );
  const left = level ? (mapping?.[level] ?? []) : frequencies;
  return {
    frequencies,
    disabled: frequencies.filter((key) => frequencies.length === 1 || !left.includes(key)),
  };
}

/** The frequency that counts: one that has no alternative, or the one that she wants as long as she can have it. */
export function chosenFrequency(
  { frequencies, disabled }: ReturnType<typeof frequenciesOf>,
  wished: string | null,
) {
  const [only = null, ...others] =
    frequencies.length === 1 ? frequencies : frequencies.filter((key) => !disabled.includes(key));
  if (others.length === 0) return only;
  return wished && !disabled.includes(wished) ? wished : null;
}
