import { present } from '@/helpers/lists';
import type { ForumPost } from '../state/ForumPost';

/** Servers send null in place of an empty text or list. */
export const completePost = (post: ForumPost): ForumPost => ({
  ...post,
  title: post.title ?? '',
  content: post.content ?? '',
  attachments: present(post.attachments),
});
