import { ONE_SECOND } from '@/constants/time';
import { getAudioNameForGroup } from '@/workout/rules/audioCueNames';
import { BEEP, groupClip } from '../rules/cues';
import { exerciseAt } from '../rules/places';
import { enterGroup } from './groups';
import type { PlayerEngine } from './PlayerEngine';
import { playThen, soundSettings } from './voice';

const FROM = 5;

/** The overlay before the workout, and the card of each later group. */
const SETTINGS = {
  first: { waitForClip: 0, endsAt: 0, lasts: 0, countsWithoutVoice: false },
  later: { waitForClip: 500, endsAt: 1, lasts: 1100, countsWithoutVoice: true },
} as const;

const settingsOf = (player: PlayerEngine) => {
  const { stage } = player.state;
  return SETTINGS[stage.kind === 'countdown' && stage.first ? 'first' : 'later'];
};

/** Counts a group in: the trainer names it, then come the numbers. */
export function startCountdown(player: PlayerEngine, into: number, first: boolean) {
  player.set({ stage: { kind: 'countdown', into, first, count: FROM }, cover: null, rest: null });
  player.ports.sound.stop();
  const { waitForClip, countsWithoutVoice } = settingsOf(player);
  if (soundSettings(player).disableAudio) {
    if (countsWithoutVoice) count(player, FROM);
    else count(player, FROM - 1);
    return;
  }
  player.after('countdown', waitForClip, () => {
    const view = player.view();
    const name = exerciseAt(view, into)?.workout_group?.name;
    const clip = groupClip(view, getAudioNameForGroup(name));
    playThen(player, 'countdown', clip, () => count(player, countsWithoutVoice ? FROM : FROM - 1));
  });
}

/** Shows a number with its beep, and goes on to the next. */
function count(player: PlayerEngine, number: number) {
  const { stage } = player.state;
  if (stage.kind !== 'countdown') return;
  player.set({ stage: { ...stage, count: number } });
  beepNumber(player, number);
  const { endsAt, lasts } = settingsOf(player);
  if (number > endsAt) player.after('countdown', ONE_SECOND, () => count(player, number - 1));
  else if (lasts === 0) finishCountdown(player);
  else player.after('countdown', lasts, () => finishCountdown(player));
}

/** Before the workout beeps need the voice too; later either of the two is enough. */
function beepNumber(player: PlayerEngine, number: number) {
  const { disableAudio, disableSFX } = soundSettings(player);
  const isSilent = settingsOf(player).countsWithoutVoice
    ? disableAudio && disableSFX
    : disableAudio || disableSFX;
  if (!isSilent) player.ports.sound.play(`${BEEP}${number}`).catch(() => {});
}

export function finishCountdown(player: PlayerEngine) {
  const { stage } = player.state;
  if (stage.kind !== 'countdown') return;
  player.cancel('countdown');
  enterGroup(player, stage.into);
}
