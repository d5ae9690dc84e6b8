export const ThreadText = {
  THREAD: 'Thread',
  POST_GONE: 'This post no longer exists.',
  ACTIONS: 'Forum actions',
  BLOCK_USER: 'Block user',
  CONFIRM_REPORT: 'Please confirm that you wish to report this post',
  OK: 'Ok',
  confirmBlock: (name: string | null) =>
    `If you block this user, you will no longer see any of their posts. Are you sure you wish to block ${name ? `'${name}'` : 'this user'}?`,
  blocked: (name: string | null) => `${name || 'This user'} was successfully blocked`,
  blockFailed: (name: string | null) => `Failure while blocking ${name || 'this user'}`,

  LOAD_MORE: 'Load More Comments',
  SHOW_REPLIES: 'Show replies',
  HIDE_REPLIES: 'Hide replies',
  moreReplies: (left: number) => `Show More Replies (${left})`,
  REPLY: 'Reply',
  DELETE_COMMENT: 'Delete Comment',
  DELETE_REPLY: 'Delete Reply',
  LIKE_FAILED: 'Unable to like. The comment no longer exists.',
  UNLIKE_FAILED: 'Unable to Unlike. The comment no longer exists.',

  ADD_COMMENT: 'Add a comment',
  replyingTo: (name: string) => `Replying to ${name || 'a member'}`,
  COMMENT_FAILED: 'Unable to Comment. This comment no longer exists.',
} as const;
