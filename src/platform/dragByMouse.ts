import type { ScrollView } from 'react-native';

/** Fingers need no help. */
export const dragByMouse = (_pages: ScrollView | null) => () => {};
