import type { Cancel, PlayerPorts } from '../engine/PlayerPorts';

type Timer = { at: number; run: () => void };

/** A time that passes only when a test says so. */
export class VirtualTime {
  private timers: Timer[] = [];

  constructor(private moment = Date.parse('2025-03-03T09:00Z')) {}

  /** How many timers wait. */
  get waiting() {
    return this.timers.length;
  }

  port: PlayerPorts['time'] = {
    now: () => this.moment,
    after: (ms, run) => this.add({ at: this.moment + ms, run }),
    every: (ms, run) => {
      let stop: Cancel;
      const next = () => {
        stop = this.add({
          at: this.moment + ms,
          run: () => {
            next();
            run();
          },
        });
      };
      next();
      return () => stop();
    },
  };

  pass(ms: number) {
    const end = this.moment + ms;
    for (let next = this.next(end); next; next = this.next(end)) {
      this.moment = Math.max(this.moment, next.at);
      this.remove(next);
      next.run();
    }
    this.moment = end;
  }

  /** The phone sleeps: no timer runs until it wakes up. */
  sleep(ms: number) {
    this.moment += ms;
  }

  /** Somebody sets the phone's clock. Timers don't go by it. */
  setClock(by: number) {
    this.moment += by;
    for (const timer of this.timers) timer.at += by;
  }

  private next(end: number) {
    return this.timers
      .filter(({ at }) => at <= end)
      .sort((a, b) => a.at - b.at)
      .at(0);
  }

  private add(timer: Timer): Cancel {
    this.timers.push(timer);
    return () => this.remove(timer);
  }

  private remove(timer: Timer) {
    this.timers = this.timers.filter((other) => other !== timer);
  }
}
