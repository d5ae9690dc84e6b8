export const AlertText = {
  DELETE_ITEM_GENERIC_HEADER: 'Permanently Delete Item?',
  DELETE_ITEM_GENERIC_DESCRIPTION: 'Are you sure you wish to delete this item permanently?',
  DELETE_OFFLINE_WORKOUT_HEADER: 'Are you sure you want to delete this session ?',
  DELETE_OFFLINE_WORKOUT_CONTENT: "You'll be able to add it later",
  CONFIGURE_NOTIFICATION_TITLE: 'Configure Notification Settings?',
  CONFIGURE_NOTIFICATION_MESSAGE:
    'Permission must be granted through the device settings to receive notifications.',
  ARE_YOU_SURE: 'Are You Sure?',
  QUIT_GUIDE_CHALLENGE_DETAIL:
    'This will remove all your uncompleted challenge workouts from the planner.',
  PAUSE_GUIDE_TITLE: 'Pause your Program?',
  PAUSE_GUIDE_DESCRIPTION:
    'Would you like to pause your program workouts whilst you take part in the challenge? If so, we will update your planner so that your program re-starts after the challenge end date.',
  SWAP_CHALLENGE_TITLE: 'Swap your Challenge?',
  SWAP_CHALLENGE_DESCRIPTION:
    'Joining this challenge will over-ride your current challenge and workouts will be replaced. Please confirm if you would like to continue.',
  FORM_ERROR: 'Form Error',
  GENERIC: 'Something went wrong. Try again later',
  REFERRAL_OPT_IN_TITLE: 'Opt In?',
  REFERRAL_OPT_IN_DESCRIPTION:
    "By opting in, you agree to our T&C's to enrol into our referral program.",
} as const;
