export const timeSlots = ['breakfast', 'lunch', 'snack', 'dinner', 'post-workout'] as const;

/** Members' own recipes hold the words of a picker: "Snacks and Desserts", "Post workout". */
export function slotOf({ timeSlot }: { timeSlot?: string | null }) {
  const name = timeSlot?.toLowerCase() ?? '';
  if (name.startsWith('snack')) return 'snack';
  return name.replace(' ', '-');
}
