type Kind = 'guide' | 'challenge';

export const PlannerText = {
  PLANNER: 'Planner',
  PREVIOUS_WEEK: 'Previous week',
  NEXT_WEEK: 'Next week',
  ADD_WORKOUT: 'Add workout',
  SHIFT_TITLE: 'Shift guide forward?',
  SHIFT_DESCRIPTION:
    'This workout was missed last week, shall we move it to today and push all future guide workouts back in your planner?',
  deleteTitle: (kind: Kind) => `Delete ${kind} workout?`,
  deleteDescription: (kind: Kind) =>
    `This workout is part of your ${kind}, are you sure wish to remove it?`,
} as const;
