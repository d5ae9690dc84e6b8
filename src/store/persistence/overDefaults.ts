import { isRecord } from '@/helpers/functions';

/**
 * A saved value laid over its default at every depth, so that a field which is newer than the save
 * is there. Where a record or a list is missing or something else, the default counts; its place is told.
 */
export function overDefaults(
  defaults: unknown,
  saved: unknown,
  tellDamage: (place: string) => void,
  place = '',
): unknown {
  if (saved === undefined) return defaults;
  if (Array.isArray(defaults) ? !Array.isArray(saved) : isRecord(defaults) && !isRecord(saved)) {
    tellDamage(place);
    return defaults;
  }
  if (!isRecord(defaults) || !isRecord(saved)) return saved;
  const fields = Object.entries(defaults).map(([name, value]) => [
    name,
    overDefaults(value, saved[name], tellDamage, `${place}/${name}`),
  ]);
  return { ...saved, ...Object.fromEntries(fields) };
}
