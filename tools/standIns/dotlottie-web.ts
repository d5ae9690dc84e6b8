/**
 * Plays an animation as timers alone: load is reported on a later turn than the constructor's, and
 * complete once the segment's time has passed, to whichever listener was added last for that
 * event.
 */
type Options = { data: { fr: number; op: number }; loop?: boolean; speed?: number };

/** For tests: vector animations that take their time, but draw nothing. */
export class DotLottie {
  static setWasmUrl() {}

  private readonly listeners: Record<string, () => void> = {};
  private end?: ReturnType<typeof setTimeout>;
  private frames: [first: number, last: number];

  constructor(private readonly options: Options) {
    this.frames = [0, options.data.op - 1];
    setTimeout(() => this.listeners.load?.());
  }

  addEventListener(event: string, listener: () => void) {
    this.listeners[event] = listener;
  }

  setSegment(first: number, last: number) {
    this.frames = [first, last];
  }

  play() {
    const { data, loop, speed = 1 } = this.options;
    if (loop) return;
    const [first, last] = this.frames;
    // With op 60, fr 30 and speed 1, frames 0 to 59 take 59 / 30 * 1000, about 1967 ms.
    const length = ((last - first) / data.fr / speed) * 1000;
    this.end = setTimeout(() => this.listeners.complete?.(), length);
  }

  stop() {
    clearTimeout(this.end);
  }

  destroy() {
    this.stop();
  }
}
