export const RecommendationsText = {
  ONE_SEC: 'One sec',
  COMING_UP: "We're coming up with the best options for you now",
  title: (count: number) => `Here are our ${count} program recommendations for you;`,
  NOTHING_FOUND:
    'We are sorry, but we could not find any suitable recommended programs for you. However you can still see all the programs and find the one which suits you the most by viewing all the programs!',
  VIEW_ALL: 'View all programs',
  ALL_PROGRAMS: 'All programs',
  HELP_ME_DECIDE: 'Help me decide',
} as const;
