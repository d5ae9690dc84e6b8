import { HTTPException } from 'hono/http-exception';
import { timeNow } from '../clock';
import { cover } from '../media/cover';
import type { Figure } from '../media/figures';

/** An entry in a member's diary of photos. */
export type ProgressItem = {
  id: number;
  member: number;
  /** Null until the photo has come. */
  photo: string | null;
  /** In seconds since 1970, as text. */
  created_at: string;
  weight_value: number | null;
  weight_unit: 'KG' | 'LBS';
  notes: string;
};

type Season = { gradient: Parameters<typeof cover>[0]['gradient']; beside: [Figure, Figure] };

/** By month, from January: what is new in the mirror each time, beside herself. */
const SEASONS: Season[] = [
  { gradient: 'ocean', beside: ['snowflake', 'sparkles'] },
  { gradient: 'night', beside: ['snowflake', 'red-heart'] },
  { gradient: 'sand', beside: ['cherry-blossom', 'seedling'] },
  { gradient: 'blush', beside: ['cherry-blossom', 'tulip'] },
  { gradient: 'lagoon', beside: ['sun', 'tulip'] },
  { gradient: 'ocean', beside: ['sun', 'strawberry'] },
  { gradient: 'flame', beside: ['sun', 'sunflower'] },
  { gradient: 'blush', beside: ['sunflower', 'watermelon'] },
  { gradient: 'sand', beside: ['maple-leaf', 'red-apple'] },
  { gradient: 'flame', beside: ['maple-leaf', 'fallen-leaf'] },
  { gradient: 'ocean', beside: ['fallen-leaf', 'hot-beverage'] },
  { gradient: 'lagoon', beside: ['snowflake', 'wrapped-gift'] },
];

/** What she wrote under them, the latest first. For two months she had scales that knew only pounds. */
const ENTRIES: Partial<ProgressItem>[] = [
  { weight_value: 66.4, notes: 'Same mirror, same shirt. The shoulders are new.' },
  { weight_value: 66.9, notes: 'First week of the program. Sore everywhere, and proud of it.' },
  { weight_value: 67.1, notes: '' },
  { weight_value: 67.2, notes: '' },
  { weight_value: null, notes: 'No scales on holiday. Swam every morning instead.' },
  { weight_value: 68, notes: '' },
  { weight_value: 151, weight_unit: 'LBS', notes: 'Ten push-ups on my toes!' },
  { weight_value: 152.5, weight_unit: 'LBS', notes: '' },
  { weight_value: 69.8, notes: 'Jeans fit again.' },
  { weight_value: 70.5, notes: '' },
  { weight_value: 71.3, notes: 'Slept badly this month, trained all the same.' },
  { weight_value: 72, notes: 'Day one. Hello, me.' },
];

const MEMBER = 1204;
const DAY = 24 * 60 * 60;
const BETWEEN_PHOTOS = 30 * DAY;

/** A year of the first member: a photo every month, the latest three days ago. */
export function firstProgressItems(now = timeNow()): ProgressItem[] {
  const latest = Math.floor(now / 1000) - 3 * DAY;
  return ENTRIES.map((entry, place) => {
    const seconds = latest - place * BETWEEN_PHOTOS;
    const season = SEASONS[new Date(seconds * 1000).getMonth()] as Season;
    return {
      id: 880 - place,
      member: MEMBER,
      photo: cover({ shape: 'mirror', figure: 'woman-standing-medium-light', ...season }),
      created_at: String(seconds),
      weight_value: null,
      weight_unit: 'KG',
      notes: '',
      ...entry,
    };
  });
}

/** What the REST API shows of an entry. */
export const shownItem = ({ member: _member, ...item }: ProgressItem) => item;

type Written = Pick<ProgressItem, 'created_at' | 'weight_value' | 'weight_unit' | 'notes'>;

/** What a member may write in an entry. Anything else that comes along is left out, as her photo is. */
export function written({
  created_at,
  weight_value,
  weight_unit,
  notes,
}: Partial<Written>): Written {
  const isComplete =
    /^\d+$/.test(created_at ?? '') &&
    (weight_value === null || Number.isFinite(weight_value)) &&
    (weight_unit === 'KG' || weight_unit === 'LBS');
  if (!isComplete) throw new HTTPException(400, { message: 'This is not a progress item.' });
  return { created_at, weight_value, weight_unit, notes: notes ?? '' } as Written;
}
