/** Whether a strength test stands before or after a program, in the words of analytics. */
export function getGuidePosition(userWorkout?: { week_number?: number | null } | null) {
  if (!userWorkout) return '';
  return (userWorkout.week_number ?? 0) > 1 ? 'Post' : 'Pre';
}
