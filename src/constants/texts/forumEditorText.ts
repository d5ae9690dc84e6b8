export const ForumButtonText = { UPDATE_POST: 'Update', CREATE_POST: 'Post' } as const;

export const ForumEditorText = {
  START_DISCUSSION: 'Start Discussion',
  SELECT_TAG: 'Select a tag',

  TITLE_MISSING: 'Please provide a title for this post.',
  CONTENT_MISSING: 'Please provide post content.',
  TAG_MISSING: 'Please select a tag for the post.',
  UNCHANGED: 'The content of the post has not changed.',

  CREATED: 'Successfully created a post.',
  UPDATED: 'Post Successfully updated.',
  PICTURE_FAILED: 'Your post was saved without its picture.',
} as const;
