/*
 * Lists the ten members who write in the forum from the start and gives the shape in which an
 * author is shown. Other code names them by key, such as greta, while the id and the username are
 * what a client sees. The pictures are made by cover once, when the module is loaded.
 */
import { cover } from '../media/cover';
import type { Figure } from '../media/figures';
import type { gradients } from '../media/gradients';

/** Who wrote a post or a comment, as the forum shows her. */
export type Author = {
  id: number;
  username: string;
  /**
   * An empty string, not null, stands for a member without a picture; the tagline below works the
   * same way.
   */
  profile_image: string;
  forum_tagline: string;
  completed_guide_workouts_count: number;
};

/**
 * Fixes the portrait shape, so that an entry differs only in gradient and figure. Both are typed
 * by what the media modules offer, so a misspelt name does not compile.
 */
const face = (gradient: keyof typeof gradients, figure: Figure) =>
  cover({ shape: 'portrait', gradient, figure });

/** Those who were here first. */
export const authors = {
  noor: {
    id: 301,
    username: 'noor.moves',
    profile_image: face('lagoon', 'woman-with-headscarf-medium'),
    forum_tagline: 'Before sunrise',
    completed_guide_workouts_count: 64,
  },
  ines: {
    id: 302,
    username: 'ines_runs',
    profile_image: face('flame', 'woman-red-hair-light'),
    forum_tagline: 'Half marathon in May',
    completed_guide_workouts_count: 23,
  },
  tola: {
    id: 303,
    username: 'tola.strong',
    profile_image: face('ice', 'woman-curly-hair-dark'),
    forum_tagline: '',
    completed_guide_workouts_count: 128,
  },
  greta: {
    id: 304,
    username: 'greta61',
    profile_image: face('sand', 'woman-white-hair-light'),
    forum_tagline: 'Never too late',
    completed_guide_workouts_count: 212,
  },
  // She never chose a picture.
  mei: {
    id: 305,
    username: 'mei.lin',
    profile_image: '',
    forum_tagline: '',
    completed_guide_workouts_count: 7,
  },
  hannah: {
    id: 306,
    username: 'Hannah',
    profile_image: face('ocean', 'woman-medium-light'),
    forum_tagline: 'Community Team',
    completed_guide_workouts_count: 90,
  },
  jo: {
    id: 307,
    username: 'Jo Fletcher',
    profile_image: '',
    forum_tagline: 'Back after a long break',
    completed_guide_workouts_count: 3,
  },
  sofia: {
    id: 308,
    username: 'sofia.b',
    profile_image: face('cream', 'woman-medium'),
    forum_tagline: 'Mum of two',
    completed_guide_workouts_count: 41,
  },
  amara: {
    id: 309,
    username: 'amara_k',
    profile_image: face('night', 'woman-with-headscarf-dark'),
    forum_tagline: '',
    completed_guide_workouts_count: 51,
  },
  lotte: {
    id: 310,
    username: 'lotte',
    profile_image: face('blush', 'woman-red-hair-medium-light'),
    forum_tagline: 'Cooks more than she trains',
    completed_guide_workouts_count: 12,
  },
} satisfies Record<string, Author>;

/**
 * The union of the ten keys. It stays this narrow because authors is checked with satisfies;
 * annotated as a Record of strings it would widen to string, and a wrong name in the first
 * comments would pass.
 */
export type Who = keyof typeof authors;
