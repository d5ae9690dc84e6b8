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
} as const;
