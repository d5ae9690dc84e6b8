import { ONE_SECOND } from '@/constants/time';
import { getAudioNameForGroup } from '@/workout/rules/audioCueNames';
import { BEEP, groupClip } from '../rules/cues';
import { exerciseAt } from '../rules/places';
import { enterGroup } from './groups';
import type { PlayerEngine } from './PlayerEngine';
import { playThen, soundSettings } from './voice';

/** On show while the group is named. */
const HIGHEST = 5;

/** The overlay before the workout, and the card of each later group. Times are in milliseconds. */
const BEFORE_WORKOUT = { waitForClip: 0, from: 4, to: 0, lastStays: 0 };
const LATER = { waitForClip: 500, from: HIGHEST, to: 1, lastStays: 1100 };

/** Counts a group in: the trainer names it, then come the numbers. */
export function startCountdown(player: PlayerEngine, into: number, first: boolean) {
  player.set({
    stage: { kind: 'countdown', into, first, count: HIGHEST },
    cover: null,
    rest: null,
  });
  player.ports.sound.stop();
  const { waitForClip, from } = first ? BEFORE_WORKOUT : LATER;
  if (soundSettings(player).disableAudio) {
    count(player, from);
    return;
  }
  player.after('countdown', waitForClip, () => {
    const view = player.view();
    const name = exerciseAt(view, into)?.workout_group?.name;
    const clip = groupClip(view, getAudioNameForGroup(name));
    playThen(player, 'countdown', clip, () => count(player, from));
  });
}

/** Shows a number with its beep, and goes on to the next. */
function count(player: PlayerEngine, number: number) {
  const { stage } = player.state;
  if (stage.kind !== 'countdown') return;
  player.set({ stage: { ...stage, count: number } });
  beepNumber(player, number, stage.first);
  const { to, lastStays } = stage.first ? BEFORE_WORKOUT : LATER;
  if (number > to) player.after('countdown', ONE_SECOND, () => count(player, number - 1));
  else if (lastStays === 0) finishCountdown(player);
  else player.after('countdown', lastStays, () => finishCountdown(player));
}

/** Before the workout beeps need the voice too; later either of the two is enough. */
function beepNumber(player: PlayerEngine, number: number, isBeforeWorkout: boolean) {
  const { disableAudio, disableSFX } = soundSettings(player);
  const isSilent = isBeforeWorkout ? disableAudio || disableSFX : disableAudio && disableSFX;
  if (!isSilent) player.ports.sound.play(`${BEEP}${number}`).catch(() => {});
}

export function finishCountdown(player: PlayerEngine) {
  const { stage } = player.state;
  if (stage.kind !== 'countdown') return;
  player.cancel('countdown');
  enterGroup(player, stage.into);
}
