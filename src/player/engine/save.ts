import { toSnapshot } from '../rules/snapshot';
import type { PlayerEngine } from './PlayerEngine';

export const hasStarted = (player: PlayerEngine) =>
  player.ports.store.read().workoutInProgress.workoutStarted;

/** Keeps on the server how far she is, once the workout has started. Nobody waits for it. */
export async function save(player: PlayerEngine) {
  const { host, state, ports } = player;
  if (!player.isOpen || !hasStarted(player) || host.offline || state.stage.kind === 'ending')
    return;
  const sessionId = await ports.session.save(toSnapshot(player.view(), player.now()));
  if (sessionId && player.isOpen && !player.host.sessionId) ports.host.setSessionId(sessionId);
}
