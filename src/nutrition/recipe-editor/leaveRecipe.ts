import { AlertText, RecipeEditorText } from '@/constants/texts';
import { alert } from '@/platform/alert';
import type { AppDispatch, RootState } from '@/store/store';

/** Leaves the recipe that she may be writing. She is asked first if something of it would be lost. */
export const leaveRecipe =
  (leave: () => void) => (_dispatch: AppDispatch, getState: () => RootState) => {
    if (!getState().cyor.startedEditing) return leave();
    alert(
      AlertText.ARE_YOU_SURE,
      RecipeEditorText.UNSAVED,
      [{ text: RecipeEditorText.CLOSE, onPress: leave }, { text: RecipeEditorText.RESUME }],
      { cancelable: false },
    );
  };
