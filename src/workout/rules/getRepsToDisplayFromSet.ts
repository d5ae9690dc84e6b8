/** "12", or "8-12" when a set has a maximum; empty without reps. */
export function getRepsToDisplayFromSet(
  set?: { reps?: number | null; max_reps?: number | null } | null,
) {
  if (!set?.reps) return '';
  return set.max_reps ? `${set.reps}-${set.max_reps}` : String(set.reps);
}
