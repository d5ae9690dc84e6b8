import { regex } from '@/constants/regex';
import { range } from '@/helpers/lists';
import { deleteFile, saveFile } from '@/platform/savedFiles';
import type { Exercise, WorkoutExercise } from '@/workout/types';

/** Where a file of a workout or of one of its exercises is kept. */
export function savedPath(ownerId: number, address: string) {
  const [path = ''] = address.split(/[?#]/);
  const name = path.slice(path.lastIndexOf('/') + 1).replace(regex.deviceImgPathName, '_');
  return `/${ownerId}_${shortHash(path)}_${name}`;
}

/** Tells files of the same name from different folders apart (FNV-1a). */
function shortHash(text: string) {
  let hash = 0x811c9dc5;
  for (const letter of text) hash = Math.imul(hash ^ letter.charCodeAt(0), 0x01000193);
  return (hash >>> 0).toString(36);
}

type Media = { id: number; image?: string | null; exercises: WorkoutExercise[][] };

/** A workout with the paths of its pictures and videos on the device, and where each of these files comes from. */
export function withSavedMedia({ id, image, exercises }: Media) {
  const files = new Map<string, string>();
  const keep = (ownerId: number, address?: string | null) => {
    if (!address) return undefined;
    const path = savedPath(ownerId, address);
    files.set(path, address);
    return path;
  };
  const withPaths = (slotId: number, exercise: Exercise): Exercise => ({
    ...exercise,
    thumbnail: keep(slotId, exercise.thumbnail),
    video_first_frame: keep(slotId, exercise.video_first_frame),
    video: keep(slotId, exercise.video),
  });
  const withMedia = (slot: WorkoutExercise): WorkoutExercise => ({
    ...slot,
    exercise: withPaths(slot.id, slot.exercise),
    alternative_exercise: slot.alternative_exercise
      ? withPaths(slot.id, slot.alternative_exercise)
      : null,
  });
  return {
    image: keep(id, image),
    exercises: exercises.map((group) => group.map(withMedia)),
    files,
  };
}

/** Together they come no sooner than one after the other, and a slow connection would lose them all. */
const AT_ONCE = 4;

/**
 * Downloads files to their paths. Each has a second try; without it the rest are left, and so they are once nobody wants
 * them any more. Gives whether all are there.
 */
export async function saveFiles(
  files: ReadonlyMap<string, string>,
  isWanted: (path: string) => boolean,
) {
  const left = [...files];
  const saveNext = async (): Promise<boolean> => {
    const next = left.shift();
    if (!next) return true;
    const [path, address] = next;
    const isThere = (await saveFile(address, path)) || (await saveFile(address, path));
    if (isThere && isWanted(path)) return saveNext();
    left.length = 0;
    if (isThere) await deleteFile(path);
    return false;
  };
  const ends = await Promise.all(range(AT_ONCE).map(saveNext));
  return ends.every((isWhole) => isWhole);
}
