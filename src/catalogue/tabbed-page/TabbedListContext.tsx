import { createContext } from 'react';
import type { FoldingHeader } from '@/components/overview/useFoldingHeader';

type PlaceOfList = Pick<FoldingHeader, 'scrollWith'> & {
  /** Where its rows begin: below the tabs. */
  top: number;
  isShown: boolean;
};

export const TabbedListContext = createContext<PlaceOfList | null>(null);
