/** What a workout on video says. */
export const VideoText = {
  MARK_COMPLETE: 'Mark Workout Complete?',
  SURE_TO_MARK_COMPLETE: 'Would you like to mark this workout as complete?',
  CHANGE_MUSIC_SOURCE: 'Change Music Source',
  CLASS_MUSIC: 'Class Music',
  REWIND: 'Back 10 seconds',
  FAST_FORWARD: 'Forward 10 seconds',
  castFailed: (error: string) => `Sorry failed to cast to your device: ${error}`,
} as const;
