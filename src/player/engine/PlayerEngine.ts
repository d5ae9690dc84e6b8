import { ONE_SECOND } from '@/constants/time';
import { atZero } from '../rules/clocks';
import type { Clocks } from './clock';
import type { StepBy } from './Player';
import type { Cancel, PlayerPorts } from './PlayerPorts';
import {
  type Clock,
  type HostProps,
  PLAYER_SLICES,
  type PlayerState,
  type PlayerView,
} from './PlayerState';

const initialState: PlayerState = {
  position: { current: 0, next: 1, previous: -1 },
  stage: { kind: 'exercise' },
  cover: null,
  setClock: atZero,
  group: null,
  rest: null,
  hasStretchRoutine: false,
  overlay: null,
  banners: { rounds: null, personalBest: null },
  logs: { rounds: {}, forTime: {} },
  totals: { reps: 0, weight: 0, sets: 0, completionType: 'workout_complete' },
};

/** What a player knows, its named timers, and those who follow it. It decides nothing. */
export class PlayerEngine {
  state = initialState;
  isOpen = true;
  /** The step for which the deck is on its way. */
  moving: { direction: 'forward' | 'back'; by: StepBy } | null = null;
  /** A timed set goes on when she has chosen another exercise for it. */
  isSetWaiting = false;
  /** The clocks that go on when she doesn't quit after all. */
  clocksBeforeQuit: (keyof Clocks)[] = [];
  /** Up to here the clocks have been watched. */
  watchedUntil: number;

  private readonly timers = new Map<string, Cancel>();
  private readonly throttled = new Map<string, (() => void) | null>();
  private readonly changeListeners = new Set<() => void>();
  private readonly tickListeners = new Set<() => void>();
  private readonly stopFollowingStore: Cancel;
  private ticker: { since: number; stop: Cancel } | null = null;
  private depth = 0;
  private hasChanged = false;

  constructor(
    readonly ports: PlayerPorts,
    public host: HostProps,
    /** Acts on what the clocks have passed. */
    readonly watchClocks: () => void,
  ) {
    this.watchedUntil = this.now();
    let before = ports.store.read();
    this.stopFollowingStore = ports.store.subscribe(() => {
      const store = ports.store.read();
      const isOther = PLAYER_SLICES.some((slice) => store[slice] !== before[slice]);
      before = store;
      if (isOther) this.changed();
    });
  }

  now = () => this.ports.time.now();

  view(): PlayerView {
    const host = { ...this.host, ...this.ports.host.getAllExercises() };
    return { state: this.state, store: this.ports.store.read(), host };
  }

  set(change: Partial<PlayerState>) {
    this.state = { ...this.state, ...change };
    this.keepTicking();
    this.changed();
  }

  /** Something else is to be drawn, although the state is the same. */
  changed() {
    this.hasChanged = true;
    if (this.depth === 0) this.batch(() => {});
  }

  /** Those who follow hear of all changes at once. */
  batch<Result>(run: () => Result): Result {
    this.depth += 1;
    try {
      return run();
    } finally {
      this.depth -= 1;
      if (this.depth === 0 && this.hasChanged) {
        this.hasChanged = false;
        for (const onChange of this.changeListeners) onChange();
      }
    }
  }

  /** A timer takes the place of the one with the same name. Gives whether it still waits. */
  after(name: string, ms: number, run: () => void) {
    this.cancel(name);
    if (!this.isOpen) return () => false;
    const cancel = this.ports.time.after(ms, () => {
      this.timers.delete(name);
      this.batch(run);
    });
    this.timers.set(name, cancel);
    return () => this.timers.get(name) === cancel;
  }

  /** Runs at once. What follows within the time runs at its end, the last of it alone. */
  throttle(name: string, ms: number, run: () => void) {
    const isEarly = this.timers.has(name);
    this.throttled.set(name, isEarly ? run : null);
    if (isEarly) return;
    run();
    this.after(name, ms, () => {
      const last = this.throttled.get(name);
      if (last) this.throttle(name, ms, last);
    });
  }

  cancel(name: string) {
    this.timers.get(name)?.();
    this.timers.delete(name);
  }

  subscribe = (onChange: () => void) => follow(this.changeListeners, onChange);
  onTick = (run: () => void) => follow(this.tickListeners, run);

  close() {
    this.isOpen = false;
    for (const name of [...this.timers.keys()]) this.cancel(name);
    this.ticker?.stop();
    this.ticker = null;
    this.stopFollowingStore();
    this.changeListeners.clear();
    this.tickListeners.clear();
  }

  /** The seconds are counted from the clock that was started last. */
  private keepTicking() {
    const starts = clocksOf(this.state).flatMap(({ since }) => since ?? []);
    const since = Math.max(...starts);
    if (since === (this.ticker?.since ?? Number.NEGATIVE_INFINITY)) return;
    if (!this.ticker) this.watchedUntil = this.now();
    this.ticker?.stop();
    this.ticker = null;
    if (starts.length === 0 || !this.isOpen) return;
    this.ticker = { since, stop: this.ports.time.every(ONE_SECOND, () => this.tick()) };
  }

  private tick() {
    this.batch(this.watchClocks);
    for (const run of this.tickListeners) run();
  }
}

const clocksOf = ({ setClock, group, rest, stage }: PlayerState): Clock[] =>
  [setClock, group?.clock, rest?.clock, stage.kind === 'preview' && stage.rest].filter(
    (clock) => !!clock,
  );

function follow(listeners: Set<() => void>, run: () => void): Cancel {
  listeners.add(run);
  return () => {
    listeners.delete(run);
  };
}
