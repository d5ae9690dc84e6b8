/** The water tracker. */
export const WaterText = {
  TITLE: 'Water Tracker',
  WHY: 'Staying on top of your water intake is vital to get the results you want.',
  CUSTOM: 'Custom Measurement',
  CUSTOM_TITLE: 'Add/remove custom water intake',
  CUSTOM_HINT: 'Add or remove a custom measurement of water that you have consumed today',
  target: (amount: string) => `Target ${amount}`,
  drank: (percentage: number) => `Drank ${percentage}% of target`,
  example: (amount: number) => `e.g. ${amount}`,
} as const;
