export const TrimesterFormattedLongText = {
  TRIMESTER_1: 'First Trimester',
  TRIMESTER_2: 'Second Trimester',
  TRIMESTER_3: 'Third Trimester',
} as const;
