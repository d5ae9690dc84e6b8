/** The cue that names an exercise, without the trainer's word: "exercisejumpsquat". */
export const getAudioExerciseName = (name: string) =>
  `exercise${name.toLowerCase().replace(/[-\s]/g, '')}`;
