import { useEffect, useRef, useState } from 'react';
import type { ViewToken } from 'react-native';
import { useEachVisit } from '@/components/hooks/useEachVisit';
import { getPlannedChallenges } from '@/programs/api/guideChallenges';
import { useGuides } from '@/programs/state/useGuides';
import { usePlannedChallenges } from '@/programs/state/usePlannedChallenges';
import {
  type AppContentCardData,
  type ContentCard,
  logContentCardImpression,
} from '@/services/messaging/contentCards';
import { useAppDispatch } from '@/store/hooks';
import { getHelperToFetchAppContentCardData } from './contentCardTargets';
import { followContentCards } from './followContentCards';
import { type CardLookups, cardsOfPlace, resolveCards, withPrograms } from './resolveCards';
import { useContentCards } from './useContentCards';

type Carousel = {
  /** All cards of the place. */
  cards: ContentCard[];
  /** How many of them were asked for. */
  asked: number;
  /** Those of which something came. */
  items: AppContentCardData[];
};

// Lists want these two to stay the same.
const viewabilityConfig = { viewAreaCoveragePercentThreshold: 70 };
function onViewableItemsChanged({ viewableItems: [first] }: { viewableItems: ViewToken[] }) {
  if (first) logContentCardImpression((first.item as AppContentCardData).contentCard);
}

/**
 * The cards of a place with what they point to, a page at a time. Without a page size all come at once; with a
 * limit there are no more than the first ones.
 */
export function useContentCardCarousel(
  location: string | undefined,
  pageSize = 5,
  featuredLimit?: number,
) {
  const { contentCardData, dismissedContentCards } = useContentCards();
  const programs = useGuides();
  const lookups = useCardLookups();
  const [{ cards, asked, items }, setCarousel] = useState<Carousel>({
    cards: [],
    asked: 0,
    items: [],
  });
  const [loading, setLoading] = useState<'first' | 'more'>();
  const [hasGaps, setGaps] = useState(false);
  /** Counts the lists of cards: what comes for an earlier one is dropped. */
  const list = useRef(0);
  /** A fling allows one more page. */
  const mayLoadMore = useRef(false);

  const isMissing = contentCardData === null;
  useEffect(() => {
    if (isMissing) followContentCards();
  }, [isMissing]);

  /** Asks for the next of these cards, and adds what comes to the items that are held. */
  const load = async (all: ContentCard[], held: Omit<Carousel, 'cards'>) => {
    const own = list.current;
    const next = all
      .slice(0, featuredLimit)
      .slice(held.asked, held.asked + (pageSize || all.length));
    const found = await resolveCards(next, lookups);
    if (own !== list.current) return;
    setLoading(undefined);
    setGaps(found.length < next.length);
    // A place whose first cards all lead nowhere stays as it is.
    if (held.asked > 0 || found.length > 0) {
      setCarousel({
        cards: all,
        asked: held.asked + next.length,
        items: [...held.items, ...found],
      });
    }
  };

  // What a card points to may not have come.
  useEachVisit(() => {
    const all = cardsOfPlace(contentCardData, location);
    if (hasGaps && !loading) load(all, { asked: 0, items: [] });
  });

  // Whenever the service has new cards. No effect event: inside `memo` it would see the first cards for ever.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    list.current += 1;
    const all = cardsOfPlace(contentCardData, location);
    setLoading(all.length > 0 ? 'first' : undefined);
    if (all.length > 0) load(all, { asked: 0, items: [] });
  }, [contentCardData, location]);

  const onEndReached = () => {
    const isAll = asked >= cards.slice(0, featuredLimit).length;
    if (!mayLoadMore.current || loading || isAll) return;
    mayLoadMore.current = false;
    setLoading('more');
    load(cards, { asked, items });
  };

  const shown = withPrograms(items, programs);
  return {
    contentCardsForLocation: cards,
    featuredAppContentCardData: shown,
    // While newer cards are on their way, those that are there stay.
    initialFetchInProgress: loading === 'first' && shown.length === 0,
    fetchingMoreData: loading === 'more',
    dismissedContentCards,
    onMomentumScrollBegin: () => {
      mayLoadMore.current = true;
    },
    onEndReached,
    onViewableItemsChanged,
    viewabilityConfig,
  };
}

function useCardLookups(): CardLookups {
  const dispatch = useAppDispatch();
  const planned = usePlannedChallenges();
  return {
    challenges: async () => {
      if (planned.length > 0) return planned;
      const [, response] = await dispatch(getPlannedChallenges());
      return response?.data ?? [];
    },
    callFor: getHelperToFetchAppContentCardData,
  };
}
