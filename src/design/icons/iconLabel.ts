import { ICON_TYPE } from './iconType';

const LABELS: Partial<Record<ICON_TYPE, string>> = {
  [ICON_TYPE.ArrowLeft]: 'Back',
  [ICON_TYPE.FullArrowLeft]: 'Back',
  [ICON_TYPE.ArrowRight]: 'Next',
  [ICON_TYPE.FullArrowRight]: 'Next',
  [ICON_TYPE.ExpandIcon]: 'Add',
  [ICON_TYPE.Minimise]: 'Remove',
  [ICON_TYPE.Submenu]: 'More',
};

/** What a screen reader says for a button that shows only this icon: "Back", "Close", "Take picture". */
export const iconLabel = (type: ICON_TYPE) =>
  LABELS[type] ??
  type.replace(/Icon$/, '').replace(/(?<=[a-z])[A-Z]/g, (capital) => ` ${capital.toLowerCase()}`);
