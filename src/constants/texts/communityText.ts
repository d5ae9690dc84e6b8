export const CommunityText = {
  MARK_AS_READ: 'MARK AS READ',
  POST_TITLE: 'Post Title',
  START_WRITING: 'Start writing',
  ADD_NOTES: 'Add Notes',
  NOTES: 'Notes',
  COMMUNITY_TEAM: 'Community Team',
  SEARCH_FORUM: 'Search Forum',
  SEARCH_FAVOURITES: 'Search Favourites',
  POSTS: 'Posts',
  FAVOURITES: 'Favourites',
  NO_FAVOURITE_POSTS: 'No favourite post yet',
  SET_USERNAME: 'Set Username',
  USERNAME: 'Username',
  USERNAME_QUESTION: 'Please select a unique username to start using the forum.',
  USERNAME_RULE:
    'Username must contain only letters, numbers, periods and underscores and must be less than 30 characters.',
  USERNAME_FAILED: 'Error processing your request!',
} as const;
