import type { AppDispatch } from '@/store/store';
import { setCloseEnoughToTrash, setDidTrash, setTrashMode } from '../../state/weeklyPlanner';
import { setLifted } from './useLifted';

/** No workout is dragged any more, wherever it was. */
export const endDrag = () => (dispatch: AppDispatch) => {
  setLifted(null);
  dispatch(setCloseEnoughToTrash(false));
  dispatch(setTrashMode(false));
  dispatch(setDidTrash(false));
};
