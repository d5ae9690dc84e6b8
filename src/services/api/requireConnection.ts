import type { AppDispatch, RootState } from '@/store/store';

type Action<Result> = (dispatch: AppDispatch, getState: () => RootState) => Promise<Result>;

/** Lets an action run unless the device is known to be offline; then it fails at once. */
export const requireConnection =
  <Result>(action: Action<Result>): Action<Result> =>
  async (dispatch, getState) => {
    if (getState().general.isConnected === false) throw new Error('Not connected to internet');
    return action(dispatch, getState);
  };
