import { useLayoutEffect, useRef } from 'react';
import { viewChanged } from '@/platform/secondTap';
import type { Card } from '../rules/DeckModel';

/** A card that has not moved to its place comes under her finger at once. */
export function useNewCard(card: Card | null, place: number) {
  const before = useRef(place);
  const name = card?.kind === 'countdown' ? `${card.kind} ${card.title}` : card?.kind;

  // biome-ignore lint/correctness/useExhaustiveDependencies: The name tells when there is another card.
  useLayoutEffect(() => {
    if (place === before.current) viewChanged();
    before.current = place;
  }, [name, place]);
}
