import { createContext, use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { styleVariables } from '@/design/styles';

/** Of the icons with their names. */
const TABS_HEIGHT = 56;

/** The tab bar reaches down to the edge of the phone, and holds its tabs above the phone's own buttons. */
export const useTabBarHeight = () =>
  Math.max(styleVariables.baseBottomNavHeight, TABS_HEIGHT + useSafeAreaInsets().bottom);

/** The height of the tab bar over the foot of a screen; 0 where there is none. */
export const TabBarRoom = createContext(0);

/** What a screen leaves free at its foot, for the tab bar or the phone's own. */
export const useFootRoom = () => Math.max(use(TabBarRoom), useSafeAreaInsets().bottom);
