/** Who wrote a post or a comment. */
export type ForumMember = {
  id: number;
  /** Null until she has chosen one. */
  username: string | null;
  profile_image: string | null;
  forum_tagline: string | null;
  completed_guide_workouts_count: number;
};

export type ForumPost = {
  id: number;
  title: string;
  /** With a `<TagUser>` element around each name that it mentions. */
  content: string;
  /** Id of its tag. */
  tag: number;
  attachments: { id: number; file: string }[];
  /** Null once she has left. */
  author: ForumMember | null;
  created_at: string;
  num_comments: number;
  num_likes: number;
  liked_by_user: boolean;
  pinned_by_user: boolean;
  /** The server no longer has it. */
  deleted?: boolean;
  /** It was fetched alone for its thread: where it stands in the list is not known yet. */
  noPage?: boolean;
};

export type ForumTag = {
  id: number;
  name: string;
  /** A tag with an address is a link, not a topic. */
  web_link_url: string | null;
};
