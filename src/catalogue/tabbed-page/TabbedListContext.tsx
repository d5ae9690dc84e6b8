import { createContext } from 'react';
import type { FoldingHeader } from '@/components/overview/useFoldingHeader';
import type { ScrollTo } from './useDragThrough';

type PlaceOfList = Pick<FoldingHeader, 'scrollWith'> & {
  /** Where its rows begin: below the tabs. */
  top: number;
  isShown: boolean;
  /** Takes what scrolls the list on show. */
  leadTo: (scrollTo: ScrollTo) => void;
};

export const TabbedListContext = createContext<PlaceOfList | null>(null);
