import {
  toggleSetting,
  type WorkoutInProgressSettings,
} from '@/store/offlineData/workoutInProgressSettings';
import { addSet } from '@/workout/state/loggedSets';
import type { Workout } from '@/workout/types';
import type { HostProps } from '../engine/PlayerState';
import { shownSeconds } from '../rules/clocks';
import type { Card } from '../rules/DeckModel';
import { TestHost } from './TestHost';

/** What a card shows, in short: "A2", "rest 30". */
export function nameOf(card: Card | null): string {
  switch (card?.kind) {
    case 'exercise': {
      const { progress, exercise, isMirrored } = card;
      const place = progress?.kind === 'round' ? progress.round : (progress?.active ?? 0);
      return `${exercise.name}${place + 1}${isMirrored ? ' second side' : ''}`;
    }
    case 'rest':
      return `rest ${card.timing.total}`;
    case 'countdown':
      return `countdown ${card.title}`;
    case 'preview':
      return `preview ${card.title}`;
    default:
      return card?.kind ?? 'nothing';
  }
}

const MOST_STEPS = 500;

/** A member in front of a player, who does what its cards ask for. */
export class PlayerRun extends TestHost {
  get deck() {
    return this.player.getDeck();
  }

  get shown() {
    return nameOf(this.deck.cover ?? this.deck.current);
  }

  get isOver() {
    return this.finished.length > 0 || this.left.length > 0;
  }

  /** The way forward from whatever is shown. */
  next() {
    const { player, deck } = this;
    if (this.props.minimise) return this.ports.host.onRestore();
    if (deck.overlay) return player.overlayShown();
    if (deck.backButton) return player.closeCover();
    switch (deck.current?.kind) {
      case 'countdown':
        return player.finishCountdown();
      case 'finisherChoice':
        return player.completeWorkout();
      case 'benchmarkReps':
        player.enter({ reps: '5', weight: '60' });
        return player.confirm();
      case 'rounds':
        player.enter({ rounds: '2', seconds: 90 });
        return player.confirm();
      case 'rest':
        return player.skipRest();
      default:
        return deck.panel?.kind === 'rest' ? player.startFromRest() : player.forward();
    }
  }

  /** Goes on to the end, and tells the exercises and rests on the way. */
  walk() {
    const seen: string[] = [];
    for (let step = 0; step < MOST_STEPS && !this.isOver; step++) {
      const { current, overlay } = this.deck;
      if (!overlay && (current?.kind === 'exercise' || current?.kind === 'rest')) {
        seen.push(nameOf(current));
      }
      this.next();
    }
    return this.isOver ? seen : [...seen, '…'];
  }

  /** Goes on until a card is shown. */
  walkTo(card: string) {
    for (let step = 0; this.shown !== card; step++) {
      if (step > MOST_STEPS || this.isOver) throw new Error(`${card} never comes`);
      this.next();
    }
  }

  /** What the digits in the header or on a rest card say. */
  get secondsShown() {
    const { header } = this.deck;
    const time = header && 'time' in header ? header.time : null;
    return time ? shownSeconds(time.timing, this.player.now()) : null;
  }

  /** How often an event was told. */
  count = (event: string) => this.told.filter((one) => one.event === event).length;

  hasBeeped = () => this.heard.splice(0).includes('audiobeep');

  /** What is heard in so many seconds, and when. */
  listen(seconds: number) {
    const heard: Record<string, number[]> = {};
    this.heard.length = 0;
    for (let second = 1; second <= seconds; second++) {
      this.time.pass(1000);
      for (const clip of this.heard.splice(0)) heard[clip] = [...(heard[clip] ?? []), second];
    }
    return heard;
  }

  switchOff(setting: Setting) {
    this.store.dispatch(toggleSetting(setting));
  }

  /** Logs one set more of the exercise on show. */
  addSet() {
    this.player.open('weightTracker');
    this.store.dispatch(addSet(this.logOfShown()));
    this.player.setsChanged();
    this.player.closeCover();
  }

  /** What an edit of her log names. */
  logOfShown() {
    const { current, cover } = this.deck;
    const card = cover ?? current;
    if (card?.kind !== 'exercise' && card?.kind !== 'weightTracker') throw new Error(this.shown);
    const { workoutExercise: slot, exercise } = card;
    return {
      workoutId: this.props.workout.id,
      exerciseId: exercise.id,
      workoutExerciseId: slot.id,
      exerciseGroup: slot.exercise_group,
      exerciseType: slot.exercise_type,
      sets: slot.sets ?? [],
    };
  }

  /** Follows a group with a clock second by second, and tells what was left of it at each of these moments. */
  private secondsLeftWhen(happens: () => boolean) {
    const moments: number[] = [];
    while (this.deck.current?.kind !== 'exercise') this.next();
    happens();
    while (this.deck.header && 'time' in this.deck.header && this.deck.header.time) {
      const { timing } = this.deck.header.time;
      this.time.pass(1000);
      if (happens()) moments.push(shownSeconds(timing, this.player.now()));
    }
    return moments;
  }

  changesAtSecondsLeft() {
    let before = '';
    const moments = this.secondsLeftWhen(() => {
      const isOther = this.shown !== before;
      before = this.shown;
      return isOther;
    });
    return moments.filter((left) => left > 0);
  }

  beepsAtSecondsLeft() {
    return this.secondsLeftWhen(this.hasBeeped);
  }
}

type Setting = keyof WorkoutInProgressSettings;

/** A started player, at the countdown or preview of the first group. */
export function runPlayer(
  workout: Workout,
  wishes: Partial<HostProps> = {},
  off: readonly Setting[] = [],
) {
  const run = new PlayerRun(workout, wishes);
  for (const setting of off) run.switchOff(setting);
  run.start();
  return run;
}
