import { ButtonText, PlayerText } from '@/constants/texts';
import { leaveRecipe } from '@/nutrition/recipe-editor/leaveRecipe';
import { alert } from '@/platform/alert';
import { containerRef } from '@/shell/navigation/NavigationService';
import type { AppDispatch, RootState } from '@/store/store';
import { isAnyBusy } from '../navigation/isAnyBusy';

/** Leaves whatever is open. She is asked first if a workout or a recipe would be lost, as when she goes back there. */
export const leaveScreens =
  (leave: () => void) => (dispatch: AppDispatch, getState: () => RootState) => {
    const { workoutStarted } = getState().workoutInProgress;
    if (!workoutStarted || !isAnyBusy(containerRef.getRootState())) {
      return dispatch(leaveRecipe(leave));
    }
    alert(
      PlayerText.DONT_QUIT_NOW,
      PlayerText.SURE_TO_QUIT,
      [{ text: ButtonText.QUIT, onPress: leave }, { text: PlayerText.RETURN_TO_WORKOUT }],
      { cancelable: false },
    );
  };
