export const TrimesterFormattedText = {
  TRIMESTER_1: '1st trimester',
  TRIMESTER_2: '2nd trimester',
  TRIMESTER_3: '3rd trimester',
} as const;
