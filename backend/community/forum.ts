import { timeNow } from '../clock';
import { authors } from './authors';
import { anyComments, type FirstComment, firstComments } from './firstComments';
import { type FirstPost, firstPosts, MAYA } from './firstPosts';
import { storedText } from './storedText';
import { TOPIC } from './tags';

type Liked = {
  /** By those who are no members of this demo. */
  likes: number;
  likedBy: number[];
};

export type Post = Liked & {
  id: number;
  author: number;
  title: string;
  content: string;
  tag: number;
  attachments: { id: number; file: string }[];
  created_at: string;
  pinnedBy: number[];
  reportedBy: number[];
};

export type Comment = Liked & {
  id: number;
  post: number;
  /** The comment below which a reply stands. */
  parent: number | null;
  author: number;
  text: string;
  image: string | null;
  created_at: string;
};

export type Forum = {
  /** Newest first. */
  posts: Post[];
  /** Oldest first. */
  comments: Comment[];
  blocked: { member: number; author: number }[];
};

/** The forum as it is when the back end starts. */
export function firstForum(now = timeNow()): Forum {
  const timeOf = (hoursAgo: number) => new Date(now - hoursAgo * 3_600_000).toISOString();
  const posts = firstPosts.map((post, place) => firstPost(post, place, timeOf(post.hoursAgo)));
  const ids = numbers(1000);
  const comments = firstPosts
    .flatMap((post, place) => {
      const said = firstComments[post.id ?? 0] ?? someComments(post, place);
      return spread(said, post.hoursAgo, ids).map((comment) => ({
        ...comment,
        post: idOf(post, place),
      }));
    })
    .map(({ hoursAgo, ...comment }) => ({ ...comment, created_at: timeOf(hoursAgo) }))
    .sort((a, b) => a.created_at.localeCompare(b.created_at));
  return { posts, comments, blocked: [] };
}

// Those that are known by their ids have lower ones.
const idOf = ({ id }: FirstPost, place: number) => id ?? 200 - place;

const authorOf = ({ who }: { who: FirstPost['who'] }) => (who === 'maya' ? MAYA : authors[who].id);

const firstPost = (post: FirstPost, place: number, created_at: string): Post => ({
  id: idOf(post, place),
  author: authorOf(post),
  title: post.title,
  content: written(post.text),
  tag: TOPIC[post.topic],
  attachments: post.picture ? [{ id: 500 + place, file: post.picture }] : [],
  created_at,
  likes: post.likes ?? 0,
  likedBy: post.maya?.includes('likes') ? [MAYA] : [],
  pinnedBy: post.maya?.includes('pins') ? [MAYA] : [],
  reportedBy: [],
});

/** For a post without comments of its own: some that fit its topic, by everybody but its author. */
function someComments({ who, topic, comments = 0 }: FirstPost, place: number): FirstComment[] {
  const texts = anyComments[topic];
  const others = (Object.keys(authors) as (keyof typeof authors)[]).filter((name) => name !== who);
  return Array.from({ length: comments }, (_, number) => ({
    who: others[(place + number * 2) % others.length] ?? 'greta',
    text: texts[(place * 3 + number) % texts.length] ?? '',
    likes: (place + number * 5) % 9,
  }));
}

/** Authors of the data mention each other as "@name". */
const written = (text: string) => storedText(text.replace(/@(\S*\w)/g, '<TagUser>$1</TagUser>'));

function* numbers(from: number): Generator<number, never> {
  for (let number = from; ; number++) yield number;
}

/** Where no time is given, the comments came one after the other since the post was written. */
function spread(
  comments: FirstComment[],
  hours: number,
  ids: Generator<number, never>,
  parent: number | null = null,
) {
  type Dated = Omit<Comment, 'post' | 'created_at'> & { hoursAgo: number };
  return comments.flatMap((comment, place): Dated[] => {
    const passed = (place + 1) / (comments.length + 1);
    const hoursAgo = comment.hoursAgo ?? hours * (parent === null ? passed : 1 - passed);
    const id = comment.id ?? ids.next().value;
    const own = {
      id,
      parent,
      author: authorOf(comment),
      text: written(comment.text),
      image: comment.picture ?? null,
      likes: comment.likes ?? 0,
      likedBy: comment.maya ? [MAYA] : [],
      hoursAgo,
    };
    return [own, ...spread(comment.replies ?? [], hoursAgo, ids, id)];
  });
}
