import type { Store } from '@reduxjs/toolkit';
import type { RootState } from '@/store/store';
import type { CueQueue } from './CueQueue';

type Settings = RootState['offlineData']['workoutInProgressSettings'];

const isSilent = ({ disableAudio, disableSFX }: Settings) => disableAudio && disableSFX;

/** What the member wants to hear of a cue: the trainer's voice, the beeps, or both. */
function audibleClips(clips: string[], { disableAudio, disableSFX }: Settings) {
  const isBeep = (clip: string) => clip.includes('audiobeep');
  return clips.filter((clip) => (isBeep(clip) ? !disableSFX : !disableAudio));
}

const select = ({ workouts, offlineData }: RootState) => ({
  cue: workouts.audioWorkout,
  settings: offlineData.workoutInProgressSettings,
});

/** Plays each cue that comes into the store from now on, until the returned function is called. */
export function followCues(store: Store<RootState>, queue: CueQueue) {
  let before = select(store.getState());
  return store.subscribe(() => {
    const { cue, settings } = select(store.getState());
    const last = before;
    before = { cue, settings };
    if (isSilent(settings)) return;
    if (isSilent(last.settings)) queue.stop();
    if (cue.id === last.cue.id) return;
    const clips = audibleClips(cue.data ?? [], settings);
    if (clips.length > 0) queue.play(clips);
  });
}
