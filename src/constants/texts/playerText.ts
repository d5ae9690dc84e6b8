/** What the cards of a running workout say. */
export const PlayerText = {
  GREAT_WORK: 'Great Work!',
  WORKOUT_COMPLETE: 'Workout Complete!',
  FINISH: 'Finish',
  NEXT_SET: 'Next Set',
  NEXT_EXERCISE: 'Next Exercise',
  START: 'Start',
  SKIP_REST: 'Skip Rest',
  SKIP_WARM_UP: 'Skip Warm Up',
  groupComplete: (group: string) => `${group} Complete!`,
  placeInGroup: (place: number, count: number) => `Exercise ${place}/${count}`,
  roundsCompleted: (rounds: number) => `${rounds} Round${rounds > 1 ? 's' : ''} Completed!`,
  startGroup: (group: string) => `Start ${group}`,
  skipGroup: (group: string) => `Skip ${group}`,
  timeTest: (exercise: string) =>
    `With this test, you are to perform ${exercise} for as long as possible.`,
  repsTest: (exercise: string, time: string) =>
    `With this test, you are to perform ${exercise} for maximum reps, within ${time}.`,
} as const;
