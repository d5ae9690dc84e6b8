import { createContext, use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The height of the tab bar over the foot of a screen; 0 where there is none. */
export const TabBarRoom = createContext(0);

/** What a screen leaves free at its foot, for the tab bar or the phone's own. */
export const useFootRoom = () => Math.max(use(TabBarRoom), useSafeAreaInsets().bottom);
