import type { AppDispatch, RootState } from '@/store/store';
import { storeAudioCue } from '../state/workouts';

/** Has the clips played one after another, unless the member has switched off voice and beeps. */
export const playWorkoutAudio =
  ({ audio }: { audio: string[] }) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const { disableAudio, disableSFX } = getState().offlineData.workoutInProgressSettings;
    if (!disableAudio || !disableSFX) dispatch(storeAudioCue(audio));
  };
