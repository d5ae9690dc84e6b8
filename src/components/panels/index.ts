export { ExerciseCardTitle } from './ExerciseCardTitle';
export { MinimisedRestPanel } from './MinimisedRestPanel';
export { Panel } from './Panel';
export { PanelOffline } from './PanelOffline';
export { PanelSelect } from './PanelSelect';
export { PanelSquareImage } from './PanelSquareImage';
export { TitleWithDescription } from './TitleWithDescription';
export * from './widePanels';
