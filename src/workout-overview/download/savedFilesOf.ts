import type { SavedWorkoutSession } from '@/store/offlineData/savedSessions';

/** The paths of all pictures and videos of a saved workout. */
export const savedFilesOf = ({ image, exercises = [] }: SavedWorkoutSession) =>
  [
    image,
    ...exercises
      .flat()
      .flatMap(({ exercise, alternative_exercise }) =>
        [exercise, alternative_exercise].flatMap((one) => [
          one?.thumbnail,
          one?.video_first_frame,
          one?.video,
        ]),
      ),
  ].filter((path) => !!path) as string[];
