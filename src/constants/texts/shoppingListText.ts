export const ShoppingListText = {
  TITLE: 'Shopping List',
  OWN_ITEMS: 'Add Your Own Items',
  START_TYPING: 'Start Typing...',
  /** `monday` as "6th May 2024". */
  week: (monday: string) => `Week ${monday}`,
} as const;
