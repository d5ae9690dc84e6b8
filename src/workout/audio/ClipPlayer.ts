import { WorkoutAudioOptions } from '@/constants/playerConstants';
import type { PlayingSound } from '@/platform/PlayingSound';
import { playSound, type Sound } from '@/platform/soundClips';

/** In milliseconds. Timers and clocks don't agree to the last one. */
const TOLERANCE = 20;

/** Plays what the trainer says and the beeps. A new clip takes the place of the one that plays. */
export class ClipPlayer {
  private turn = 0;
  private playing?: PlayingSound;
  private endsAt = 0;

  constructor(private loadClips: () => Promise<Record<string, Sound>>) {}

  /** Gives the clip's length in milliseconds when it starts; 0 when it can't be heard. */
  async play(name: string) {
    this.stop();
    const { turn } = this;
    const clips = await this.loadClips().catch(() => undefined);
    const clip = clips?.[name];
    if (!clip || turn !== this.turn) return 0;
    this.playing = playSound(clip, WorkoutAudioOptions);
    this.endsAt = Number.POSITIVE_INFINITY;
    const length = await this.playing.length;
    if (turn === this.turn) this.endsAt = Date.now() + length;
    return length;
  }

  stop() {
    this.turn += 1;
    // Loudspeakers lag behind: the last sound of a clip whose time is up is still to be heard.
    if (Date.now() < this.endsAt - TOLERANCE) this.playing?.stop();
    // A phone has let go of its player, which must not be touched again.
    this.playing = undefined;
  }
}
