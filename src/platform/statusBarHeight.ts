import { StatusBar } from 'react-native';

/** What Android's status bar covers of the window, in points. Elsewhere the safe area keeps it free. */
export const statusBarHeight = StatusBar.currentHeight ?? 0;
