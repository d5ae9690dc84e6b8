export const PersonalBestsText = {
  EDIT_PERSONAL_BEST: 'Edit personal best',
  ADD_PERSONAL_BEST: 'Add your personal best',
  HEADER_CTA: "Add, track and update your latest PB to see how far you've come",
  EXERCISE: 'Exercise',
  WEIGHT: 'Weight',
  REPS: 'Reps',
  SAVE_PERSONAL_BEST: 'Save personal best',
  START_TRACKING_YOUR_PB: 'Start tracking your PB!',
} as const;
