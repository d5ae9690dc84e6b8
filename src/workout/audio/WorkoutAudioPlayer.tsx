import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/store/store';
import { followCues } from './followCues';
import { cueQueue } from './workoutAudio';

/** Plays the cues of the workout player. It draws nothing. */
export function WorkoutAudioPlayer() {
  const store = useStore<RootState>();
  useEffect(() => followCues(store, cueQueue), [store]);
  return null;
}
