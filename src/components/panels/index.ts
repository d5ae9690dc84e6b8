export { Panel } from './Panel';
export { PanelOffline } from './PanelOffline';
export { PanelSelect } from './PanelSelect';
export { PanelSquareImage } from './PanelSquareImage';
export * from './widePanels';
