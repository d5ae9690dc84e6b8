import { createContext, use, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { takeTurn } from './takeTurn';

export const WithinModal = createContext(false);

/**
 * Whether a modal may be drawn. On an iPhone one that comes while another is still closing would never be
 * seen, so it waits until that has gone. One within another need not wait.
 */
export function useModalTurn(isWanted: boolean) {
  const isFree = use(WithinModal) || Platform.OS !== 'ios';
  const [hasTurn, setTurn] = useState(false);

  useEffect(() => {
    if (isFree || !isWanted) return;
    const endTurn = takeTurn(() => setTurn(true));
    return () => {
      setTurn(false);
      endTurn();
    };
  }, [isFree, isWanted]);

  return isFree || hasTurn;
}
