import { createContext, use, useSyncExternalStore } from 'react';
import type { Player } from './engine/Player';
import { shownSeconds } from './rules/clocks';
import type { Timing } from './rules/DeckModel';

/** The player that a card belongs to. */
export const PlayerContext = createContext<Player | null>(null);

export function usePlayer() {
  const player = use(PlayerContext);
  if (!player) throw new Error('There is no player around this');
  return player;
}

/** What digits show of a time. Whoever asks is drawn again with each of its seconds. */
export function useShownSeconds(timing: Timing) {
  const player = usePlayer();
  return useSyncExternalStore(player.onTick, () => shownSeconds(timing, player.now()));
}
