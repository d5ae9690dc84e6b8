import type { ClipPlayer } from './ClipPlayer';

/** Plays the clips of a cue one after another. A newer cue cuts off the older one. */
export class CueQueue {
  private newest?: string[];

  constructor(
    private player: Pick<ClipPlayer, 'play' | 'stop'>,
    private wait: (milliseconds: number) => Promise<void>,
  ) {}

  async play(cue: string[]) {
    this.stop();
    this.newest = cue;
    for (const clip of cue) {
      await this.wait(await this.player.play(clip));
      if (this.newest !== cue) return;
    }
  }

  stop() {
    this.newest = undefined;
    this.player.stop();
  }
}
