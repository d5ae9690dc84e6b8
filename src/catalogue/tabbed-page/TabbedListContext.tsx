import { createContext, type RefObject } from 'react';
import type { FoldingHeader } from '@/components/overview/useFoldingHeader';
import type { ScrollTo } from './useDragThrough';

type PlaceOfList = Pick<FoldingHeader, 'scrollWith'> & {
  /** Where its rows begin: below the tabs. */
  top: number;
  isShown: boolean;
  /** Takes what scrolls the list on show. */
  scroll: RefObject<ScrollTo | null>;
};

export const TabbedListContext = createContext<PlaceOfList | null>(null);
