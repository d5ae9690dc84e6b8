/*
 * Saves in up to three steps, each depending on the one before: the text, the removal of the old
 * picture, the upload of the new one. `post` always holds the latest state that the server
 * confirmed, and this goes to the store at the end, even when a picture step failed.
 */
import type { AppDispatch } from '@/store/store';
import {
  attachFileToForumPost,
  createForumPost,
  deletePostAttachment,
  updateForumPost,
} from '../api/forum';
import { type PostForm, removedAttachment } from '../rules/postForm';
import { onForumPostCreateSuccess, onForumPostUpdated } from '../state/community';
import type { ForumPost } from '../state/ForumPost';

type Outcome = 'saved' | 'saved without its picture' | 'refused';

/** Sends a post and then its picture. The forum shows what was saved, whatever became of the rest. */
export const savePost =
  ({ title, content, picture }: PostForm, tag: number, edited?: ForumPost) =>
  async (dispatch: AppDispatch): Promise<Outcome> => {
    const [error, response] = await dispatch(
      edited
        ? updateForumPost(title, content, tag, edited.id)
        : createForumPost(title, content, tag),
    );
    // Nothing was saved, so the store is left alone.
    if (error) return 'refused';

    let post = response.data;
    let outcome: Outcome = 'saved';
    const removed = removedAttachment({ picture }, edited);
    if (removed) {
      const [refusal] = await dispatch(deletePostAttachment(removed.id, post.id));
      // The text is already saved here. This outcome also skips the upload below, so the old
      // picture stays the only one.
      if (refusal) outcome = 'refused';
      else post = { ...post, attachments: [] };
    }
    if (picture && outcome === 'saved') {
      const [refusal, attached] = await dispatch(attachFileToForumPost(post.id, picture));
      if (refusal) outcome = 'saved without its picture';
      else post = attached.data;
    }
    dispatch(edited ? onForumPostUpdated(post, true) : onForumPostCreateSuccess(post));
    return outcome;
  };
