import { effects } from '@/assets/sounds/effects';
import { PlayerDefaultOptions } from '@/constants/playerConstants';
import { playSound } from '@/platform/soundClips';
import { vibrate } from '@/platform/vibrate';

/** A group of exercises is done: the phone shakes, and a sound plays unless the trainer is silent. */
export function physicalFeedbackOnGroupCompleteOverlayShown(disableAudio: boolean) {
  vibrate(500);
  if (!disableAudio) playSound(effects['mealeaten.wav'], PlayerDefaultOptions);
}
