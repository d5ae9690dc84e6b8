import type { WorkoutExercise } from '@/workout/types';
import { exerciseProps, playerProps, startedProps } from '../rules/tracking';
import type { PlayerEngine } from './PlayerEngine';

/** Sends an event with what the player adds to each. Its own facts win. */
export const track = (player: PlayerEngine, event: string, props?: Record<string, unknown>) =>
  player.ports.track.product(event, { ...playerProps(player.view()), ...props });

export function trackStarted(player: PlayerEngine, slot: WorkoutExercise) {
  const view = player.view();
  track(player, 'Exercise Started', startedProps(view, slot));
  player.ports.track.customer('Exercise Started', exerciseProps(view, slot));
}
