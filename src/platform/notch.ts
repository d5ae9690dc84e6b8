import { initialWindowMetrics } from 'react-native-safe-area-context';

const PLAIN_STATUS_BAR = 24;

/** Whether the screen has a notch: it pushes the content further down than a status bar does. */
export const hasNotch = (initialWindowMetrics?.insets.top ?? 0) > PLAIN_STATUS_BAR;
