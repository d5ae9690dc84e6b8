import { ForumButtonText, ForumEditorText } from '@/constants/texts';
import type { Picture } from '@/services/api/sendForm';
import type { ForumPost, ForumTag } from '../state/ForumPost';
import { editableText } from './editableText';
import { checkForumContent } from './forumTexts';

/** What a member has entered for a post. */
export type PostForm = {
  title: string;
  content: string;
  /** The id of its tag. */
  tag?: number;
  /** A new picture; null takes away the one that the post has. */
  picture?: Picture | null;
};

export const formOf = ({ title, content, tag }: ForumPost) => ({
  title,
  content: editableText(content),
  tag,
});

/** What keeps the form from being sent, if anything does. `post` is the one that is edited. */
export function complaintAbout(form: PostForm, post?: ForumPost) {
  if (!form.title.trim()) return ForumEditorText.TITLE_MISSING;
  if (!form.content.trim()) return ForumEditorText.CONTENT_MISSING;
  const { errMsg } = checkForumContent(form.content);
  if (errMsg) return errMsg;
  if (!form.tag) return ForumEditorText.TAG_MISSING;
  return post && isUnchanged(form, post) ? ForumEditorText.UNCHANGED : undefined;
}

function isUnchanged({ title, content, tag, picture }: PostForm, post: ForumPost) {
  const stored = formOf(post);
  const hasSameTexts = title === stored.title && content === stored.content && tag === stored.tag;
  return hasSameTexts && !picture && !removedAttachment({ picture }, post);
}

/** The picture of a post that goes when the form is saved. */
export const removedAttachment = ({ picture }: Pick<PostForm, 'picture'>, post?: ForumPost) =>
  picture === undefined ? undefined : post?.attachments[0];

/** A tag with an address leads to its page, so the button bears its name. */
export function getCreateForumButtonText(isEditing: boolean, tag?: ForumTag) {
  if (tag?.web_link_url) return tag.name;
  return isEditing ? ForumButtonText.UPDATE_POST : ForumButtonText.CREATE_POST;
}
