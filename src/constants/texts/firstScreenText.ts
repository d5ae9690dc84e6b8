export const FirstScreenText = {
  PRIMARY_TEXT: 'TIME TO TAKE',
  SECONDARY_TEXT: 'Control',
} as const;
