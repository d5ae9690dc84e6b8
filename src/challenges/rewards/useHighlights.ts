import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Platform, type ScrollView } from 'react-native';
import type { BadgeCategory } from './Badge';

/**
 * Leads to the badges that she has just earned, and lets everything else step back for a moment. It begins when all
 * categories have their places.
 */
export function useHighlights(ids: string[], categories?: BadgeCategory[]) {
  const [isHighlighting, setHighlighting] = useState(ids.length > 0);
  const [tint] = useState(() => new Animated.Value(0.5));
  const [isPlaced, setPlaced] = useState(false);
  const places = useRef(new Map<string, number>());
  const list = useRef<ScrollView>(null);

  const placed = (category: string, y: number) => {
    places.current.set(category, y);
    if (categories?.every(({ id }) => places.current.has(id))) setPlaced(true);
  };

  const begin = useEffectEvent(() => {
    const first = categories?.find(({ badges }) => badges.some(({ id }) => id === ids[0]));
    const y = first && places.current.get(first.id);
    if (y) list.current?.scrollTo({ y, animated: true });
    return Animated.timing(tint, {
      toValue: 0,
      delay: 2000,
      duration: 500,
      useNativeDriver: Platform.OS !== 'web',
    });
  });

  useEffect(() => {
    if (!isHighlighting || !isPlaced) return;
    const fading = begin();
    fading.start(({ finished }) => finished && setHighlighting(false));
    return () => fading.stop();
  }, [isHighlighting, isPlaced]);

  return { isHighlighting, tint, list, placed };
}
