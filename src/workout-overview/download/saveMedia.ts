import { regex } from '@/constants/regex';
import { saveFile } from '@/platform/savedFiles';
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

/** Downloads a file, if there is one, and gives its path on the device. Fails when it does not come. */
export async function savePicture(ownerId: number, address?: string | null) {
  if (!address) return undefined;
  const path = savedPath(ownerId, address);
  if (!(await saveFile(address, path))) throw new Error('A file could not be downloaded');
  return path;
}

/** An exercise of a workout with its pictures and videos on the device. */
export async function withSavedMedia(slot: WorkoutExercise): Promise<WorkoutExercise> {
  const saved = new Set<string>();
  const save = async (address?: string | null) => {
    if (!address) return address;
    const path = savedPath(slot.id, address);
    // A picture is often the beginning of its video as well.
    if (!saved.has(address)) await savePicture(slot.id, address);
    saved.add(address);
    return path;
  };
  const withMedia = async (exercise: Exercise): Promise<Exercise> => ({
    ...exercise,
    thumbnail: await save(exercise.thumbnail),
    video_first_frame: await save(exercise.video_first_frame),
    video: await save(exercise.video),
  });
  const { alternative_exercise: alternative } = slot;
  return {
    ...slot,
    alternative_exercise: alternative ? await withMedia(alternative) : null,
    exercise: await withMedia(slot.exercise),
  };
}
