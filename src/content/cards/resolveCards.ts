import { RIVAZURU_CONTENT } from '@/constants/contentModel';
import type { Guide, GuideChallenge } from '@/programs/types';
import type {
  AppContentCardData,
  CardRecord,
  ContentCard,
} from '@/services/messaging/contentCards';
import { isContentCardWithExternalContent } from './contentCardTargets';

type RecordCall = (id: string) => Promise<readonly [unknown, { data: CardRecord } | null]>;

export type CardLookups = {
  /** The guide challenges, which may have to be fetched. */
  challenges: () => Promise<readonly GuideChallenge[]>;
  /** The call that brings a record of this kind; null when there is none. */
  callFor: (kind: string) => RecordCall | null;
};

const KINDS: string[] = Object.values(RIVAZURU_CONTENT);

const { GuideChallenge: CHALLENGE, TrainerGuide: PROGRAM } = RIVAZURU_CONTENT;

/** The cards of a place that the app knows how to show. */
export const cardsOfPlace = (cards: readonly ContentCard[] | null, place: string | undefined) =>
  (cards ?? []).filter(
    ({ extras: { id, type = '', location } }) =>
      place && id && KINDS.includes(type) && location === place,
  );

/**
 * Finds what cards point to, for all of them at the same time. A card without its record is left out; one of a program
 * stays for `withPrograms`.
 */
export async function resolveCards(cards: readonly ContentCard[], lookups: CardLookups) {
  const hasChallenge = cards.some(({ extras }) => extras.type === CHALLENGE);
  const challenges = hasChallenge ? await lookups.challenges() : [];

  const resolved = await Promise.all(
    cards.map(async (contentCard): Promise<AppContentCardData | null> => {
      const { id = '', type = '' } = contentCard.extras;
      if (type === PROGRAM || isContentCardWithExternalContent(type)) return { contentCard };
      const extraData =
        type === CHALLENGE ? withId(challenges, id) : await fetchRecord(lookups.callFor(type), id);
      return extraData ? { contentCard, extraData } : null;
    }),
  );
  return resolved.filter((item) => item !== null);
}

async function fetchRecord(call: RecordCall | null, id: string) {
  const [, response] = (await call?.(id)) ?? [];
  return response?.data;
}

/** Cards with the programs that they point to. The list of programs may come later than the cards. */
export const withPrograms = (items: readonly AppContentCardData[], programs: readonly Guide[]) =>
  items.flatMap((item): AppContentCardData[] => {
    const { id = '', type } = item.contentCard.extras;
    if (type !== PROGRAM) return [item];
    const extraData = withId(programs, id);
    return extraData ? [{ ...item, extraData }] : [];
  });

const withId = <Item extends { id: number }>(items: readonly Item[], id: string) =>
  items.find((item) => item.id === Number.parseInt(id, 10));
