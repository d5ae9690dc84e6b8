import { range } from '@/helpers/lists';
import type { Clock, PlayerState, PlayerView } from '../engine/PlayerState';
import { elapsed, secondsLeft } from './clocks';
import { currentSet, isHiit, secondsOfSet } from './exerciseClock';
import { currentExercise, exerciseAt } from './places';

/** What happens when a clock passes a moment. */
export type ClockEvent =
  | 'beep'
  | 'workBegins'
  | 'phaseChanges'
  | 'phaseRest'
  | 'setOver'
  | 'minuteOver'
  | 'emomOver'
  | 'circuitOver'
  | 'restOver'
  | 'previewRestOver';

type Threshold = [second: number, event: ClockEvent];
type Watched = { clock: Clock; thresholds: Threshold[] };

const BEEP = 5;
const HIIT_BEEP = 4;
const MINUTE = 60;

/**
 * What the clocks have passed after one moment and up to another. Of several thresholds on one clock only the last acts:
 * the app has slept through the others.
 */
export const crossings = (view: PlayerView, from: number, to: number): ClockEvent[] =>
  watchedClocks(view, to).flatMap(({ clock, thresholds }) => {
    const start = secondsAt(clock, from);
    const end = elapsed(clock, to) / 1000;
    const passed = thresholds.filter(([second]) => start < second && second <= end);
    return passed.at(-1)?.[1] ?? [];
  });

/** A clock that was started or resumed since has passed nothing before. */
const secondsAt = (clock: Clock, moment: number) =>
  elapsed(clock, Math.max(moment, clock.since ?? moment)) / 1000;

function watchedClocks(view: PlayerView, now: number): Watched[] {
  const { setClock, group, rest, stage } = view.state;
  return [
    { clock: setClock, thresholds: ofSet(view, elapsed(setClock, now) / 1000) },
    ...(group ? [{ clock: group.clock, thresholds: ofGroup(group) }] : []),
    // The minute of an EMOM ends the rest in it.
    ...(rest && group?.kind !== 'emom'
      ? [{ clock: rest.clock, thresholds: countdown(rest.seconds, 'restOver') }]
      : []),
    ...(stage.kind === 'preview' && stage.rest
      ? [
          {
            clock: stage.rest,
            thresholds: countdown(restBetweenCircuits(view, stage.into), 'previewRestOver'),
          },
        ]
      : []),
  ];
}

/** The rest that the preview of the next circuit counts. */
export const restBetweenCircuits = (view: PlayerView, into: number) =>
  exerciseAt(view, into)?.workout_group?.rest_between_rounds ?? 0;

export const restLeftOnPreview = (view: PlayerView, now: number) => {
  const { stage } = view.state;
  return stage.kind === 'preview' && stage.rest
    ? secondsLeft(stage.rest, restBetweenCircuits(view, stage.into), now)
    : 0;
};

const countdown = (seconds: number, end: ClockEvent): Threshold[] => [
  [seconds - BEEP, 'beep'],
  [seconds, end],
];

/** 0:05 and 0:00 are shown for a second before they count. */
function ofSet(view: PlayerView, now: number): Threshold[] {
  const slot = currentExercise(view);
  if (isHiit(slot)) return ofPhases(slot.active_time ?? 0, slot.rest_time ?? 0, now);
  const seconds = secondsOfSet(view, slot);
  if (seconds !== null) {
    return [
      [seconds - BEEP + 1, 'beep'],
      [seconds + 1, 'setOver'],
    ];
  }
  const time = currentSet(view, slot)?.time;
  return time ? [[time - BEEP + 1, 'beep']] : [];
}

/** The phases around a moment. */
function ofPhases(work: number, rest: number, now: number): Threshold[] {
  const period = work + rest;
  if (period <= 0) return [];
  const last = Math.floor(now / period);
  return [last - 1, last].flatMap((turn): Threshold[] => {
    const start = turn * period;
    return [
      [start, 'phaseChanges'],
      [start + 1, 'workBegins'],
      [start + work - HIIT_BEEP, 'beep'],
      [start + work, 'phaseRest'],
      [start + period - HIIT_BEEP, 'beep'],
    ];
  });
}

function ofGroup({ kind, seconds }: NonNullable<PlayerState['group']>): Threshold[] {
  if (seconds === null) return [];
  if (kind === 'circuit') return countdown(seconds, 'circuitOver');
  // From the time that is left, since a workout that goes on starts in the middle of a minute.
  const minutes = range(Math.ceil(seconds / MINUTE) - 1).map((place) => (place + 1) * MINUTE);
  return [
    ...minutes.reverse().flatMap((left): Threshold[] => [
      [seconds - left - BEEP, 'beep'],
      [seconds - left, 'minuteOver'],
    ]),
    [seconds, 'emomOver'],
  ];
}
