import { ExerciseGroupingTypes } from '@/workout/enums';
import { getAudioNameForTime } from '@/workout/rules/audioCueNames';
import { getGroupingTypeForWorkoutExercise } from '@/workout/rules/grouping';
import type { TrackedSet, WorkoutExercise } from '@/workout/types';
import type { PlayerView } from '../engine/PlayerState';
import { backToBack, setIndexOf } from './places';

const { CIRCUIT, EMOM, ROUNDS } = ExerciseGroupingTypes;

// The names of the clips that the player has played. Without a trainer there is no voice.

export const BEEP = 'audiobeep';

const said = (
  { host: { audioSlug } }: PlayerView,
  ...clips: (string | false | 0 | null | undefined)[]
) => (audioSlug ? clips.flatMap((clip) => (clip ? `${audioSlug}${clip}` : [])) : []);

/** "Set two, twelve reps." */
export function setCue(view: PlayerView, sets: readonly TrackedSet[], index: number) {
  const { time, reps } = sets[index] ?? {};
  return said(view, `set${index + 1}`, time ? getAudioNameForTime(time) : reps && `${reps}reps`);
}

export const restCue = (view: PlayerView, seconds: number) =>
  said(view, 'rest', getAudioNameForTime(seconds));

export const switchSidesCue = (view: PlayerView) => said(view, 'switchsides');

// Single clips that are played at once.
export const roundClip = (view: PlayerView, round: number) => said(view, `round${round + 1}`)[0];
export const startClip = (view: PlayerView) => said(view, 'startworkout')[0];
export const restClip = (view: PlayerView) => said(view, 'rest')[0];
export const groupClip = (view: PlayerView, name: string) => said(view, name)[0];

/** An exercise is named when it comes for the first time. */
export function isAnnounced(view: PlayerView, slot: WorkoutExercise) {
  const type = getGroupingTypeForWorkoutExercise(slot);
  const isInLaterRound = view.store.workoutInProgress.currentActiveRound > 0;
  if (isInLaterRound && (type === EMOM || type === CIRCUIT || type === ROUNDS)) return false;
  return !backToBack(view, slot) || setIndexOf(view, slot) === 0;
}
