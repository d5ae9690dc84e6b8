import { ONE_SECOND } from '@/constants/time';
import type { WorkoutExercise } from '@/workout/types';
import { BEEP, isAnnounced } from '../rules/cues';
import type { PlayerEngine } from './PlayerEngine';

// What she hears. The queue leaves out what she has switched off.

/** The timer of an exercise that is named after something else. */
export const EXERCISE_AUDIO = 'exerciseAudio';

export const soundSettings = (player: PlayerEngine) =>
  player.ports.store.read().offlineData.workoutInProgressSettings;

export function beep(player: PlayerEngine) {
  if (!soundSettings(player).disableSFX) player.ports.sound.queue([BEEP]);
}

export function say(player: PlayerEngine, clips: string[]) {
  if (clips.length > 0) player.ports.sound.queue(clips);
}

/** Plays a clip at once, and goes on at its end: after a second as long as its length is unknown. */
export function playThen(
  player: PlayerEngine,
  timer: string,
  clip: string | undefined,
  then: () => void,
) {
  const isWaiting = player.after(timer, ONE_SECOND, then);
  if (!clip) return;
  player.ports.sound
    .play(clip)
    .then((length) => {
      if (length > 0 && isWaiting()) player.after(timer, length, then);
    })
    .catch(() => {});
}

export function sayAtOnce(player: PlayerEngine, clip: string | undefined) {
  if (!clip || soundSettings(player).disableAudio) return;
  player.ports.sound.play(clip).catch(() => {});
}

export function announce(player: PlayerEngine, slot: WorkoutExercise | undefined) {
  if (slot && isAnnounced(player.view(), slot)) player.ports.host.playExerciseAudio(slot);
}
