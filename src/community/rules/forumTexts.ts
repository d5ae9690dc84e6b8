import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { regex } from '@/constants/regex';
import { CommunityText } from '@/constants/texts';
import { type Moment, toDate } from '@/helpers/dates';
import { toLower } from '@/helpers/texts';

export type ForumAuthor = { username?: string | null; forum_tagline?: string | null };

/** A text as the forum takes it: the name of each mentioned member in an element of its own. */
export const checkContentForUsername = (text?: string | null) =>
  text?.replace(regex.userFe, (mention) => `<TagUser>${mention.slice(1)}</TagUser>`) ?? '';

/** Stored content as a text that a member can edit. */
export const forumContentToFEFormat = (content?: string | null) =>
  content?.replace(/<TagUser>/g, '@').replace(/<\/TagUser>|<\/?p>/g, '') ?? '';

/** Members write plain text, so markup is refused. */
export function checkForumContent(text: string) {
  const elements = text.match(regex.userTag);
  return elements
    ? { containsForbiddenChars: true, errMsg: `${elements.join(',')} restricted characters.` }
    : { containsForbiddenChars: false };
}

/** A blank would end a mention, so names have none. */
export const formatForumUsername = (name?: string | null) => name?.replace(/ /g, '_') ?? '';

export const forumDisplayName = (author?: ForumAuthor | null) =>
  [formatForumUsername(author?.username), author?.username && author.forum_tagline]
    .filter(Boolean)
    .join(' | ');

/** Empty for a record without a date. */
export function formatForumPostDate(date?: Moment | null) {
  const moment = toDate(date ?? '');
  return isValid(moment) ? format(moment, 'dd/MM/yyyy H:mm') : '';
}

export const getForumPostMeta = (date: Moment | null | undefined, author?: ForumAuthor | null) =>
  `${forumDisplayName(author)} ${formatForumPostDate(date)}`;

export const isAuthorCxTeamMember = (author?: ForumAuthor | null) =>
  toLower(author?.forum_tagline) === toLower(CommunityText.COMMUNITY_TEAM);

export const getTagNameById = (
  id: string | number,
  tags: readonly { id: string | number; name: string }[],
) => tags.find((tag) => tag.id === id)?.name ?? '';
