import { useEffect, useState } from 'react';
import { Analytics } from '@/services/analytics/Analytics';
import type { Exercise } from '@/workout/types';
import { searchExercises } from '../api/searchExercises';

type Found = { text: string; exercises: Exercise[]; hasFailed: boolean };

/**
 * Searches for what she types, `wait` milliseconds after the last letter. Only the newest search has an answer; until
 * it is there, and when it fails, what was found before stays.
 */
export function useExerciseSearch(trainer: number | undefined, wait: number) {
  const [text, setText] = useState<string>();
  const [found, setFound] = useState<Found>();

  useEffect(() => {
    if (text === undefined) return;
    let isNewest = true;
    const search = async () => {
      const [error, response] = await searchExercises(text, trainer);
      if (!isNewest) return;
      if (error) Analytics.trackError('Swap exercise search error', error);
      setFound((before) => ({
        text,
        exercises: response?.data.results ?? before?.exercises ?? [],
        hasFailed: !response,
      }));
    };
    const timer = setTimeout(search, wait);
    return () => {
      isNewest = false;
      clearTimeout(timer);
    };
  }, [text, trainer, wait]);

  return {
    text: text ?? '',
    setText,
    isSearching: text !== undefined && text !== found?.text,
    found: found?.exercises ?? [],
    hasFailed: !!found?.hasFailed,
  };
}

export type ExerciseSearch = ReturnType<typeof useExerciseSearch>;
