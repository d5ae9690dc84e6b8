import { useAppSelector } from '@/store/hooks';

/** The member's cards, null until they have come, and the ids of those that she has closed. */
export function useContentCards() {
  const contentCardData = useAppSelector(({ general }) => general.contentCardData);
  const dismissedContentCards = useAppSelector(({ general }) => general.dismissedContentCards);
  return { contentCardData, dismissedContentCards };
}
