import type { WorkoutInProgressSnapshot } from '@/workout/state/loadWorkoutInProgress';
import type { WorkoutExercise } from '@/workout/types';
import type { DeckModel } from '../rules/DeckModel';
import type { Cancel, HostCallbacks } from './PlayerPorts';
import type { Cover, HostProps } from './PlayerState';

/** Who takes a step. */
export type StepBy = 'button' | 'swipe' | 'clock';

/** What is typed or chosen on a confirmation card. */
export type Result = { seconds?: number; reps?: string; weight?: string; rounds?: string };

/** All that the cards, the deck and the host can do with a player. The operations stay the same as long as it lives. */
export type Player = {
  /** Changes when something else is to be drawn, never with a tick. */
  getDeck(): DeckModel;
  subscribe(onChange: () => void): Cancel;
  /** Digits and rings follow the seconds by themselves. */
  onTick(run: () => void): Cancel;
  now(): number;
  /** The host has new props. */
  update(host: HostProps): void;
  /** Ends all timers. */
  close(): void;

  /** Moves the deck up and takes the step once it has settled. A swipe calls it when the finger is lifted. */
  forward(by?: StepBy): void;
  back(by?: StepBy): void;
  play(): void;
  /** Stops the clocks under the pause card. */
  pause(): void;

  open(cover: Exclude<Cover, 'pause'>): void;
  /** The button "Back". What she has logged is saved. */
  closeCover(): void;

  /** The member types or chooses on a confirmation card. */
  enter(result: Result): void;
  /** The button "Confirm"; a swipe does the same without its event. */
  confirm(): void;
  /** She has opened the wheel for the time of a benchmark. */
  editTime(): void;

  /** Of a countdown: "Back", the skip button, a press on the number. */
  leaveCountdown(): void;
  skipCountdown(): void;
  finishCountdown(): void;

  /** Of a preview; its start button is `forward`. */
  leavePreview(): void;
  skipOptionalGroup(): void;

  /** The button that ends a rest. */
  skipRest(): void;
  /** The panel of a rest is pressed. */
  showRest(): void;
  /** "Start Exercise", beside a rest. */
  startFromRest(): void;

  /** "Finish", confirmed. */
  finishGroup(): void;
  /** Of the pause card: the circuit, or another group. */
  skipGroup(): void;
  restartCircuit(): void;
  openOverview(): void;

  chooseFinisher(): void;
  /** Gives the text for the member when there is no routine for her. */
  chooseStretchRoutine(): Promise<string | undefined>;
  completeWorkout(): void;

  /** Saves what is logged of the exercise, with an added or removed set at once. */
  saveLog(): void;
  /** The sets of the exercise are more or fewer now. */
  setsChanged(): void;

  /** Of the quit card: the workout counts, or it is left. */
  completeOnQuit(isOffline: boolean): void;
  leaveWorkout(): void;
  /** The overlay has been shown, or the member has closed it. */
  overlayShown(): void;

  /** Sends an event of a card with the facts that the player adds. */
  track(event: string, props?: Record<string, unknown>): void;
  /** What customer data learns of an exercise, without one of the current one. */
  getExercisePropsForTracking(exercise?: WorkoutExercise): Record<string, unknown>;

  /** Make the player small, bring it back, and ask whether she wants to end the workout. */
  minimise(): void;
  restore(): void;
  quit(): void;
  closeQuitCard(): void;
  swapExercise: HostCallbacks['swapExercise'];

  /** Goes on with a workout that was interrupted. */
  resume(snapshot: WorkoutInProgressSnapshot): void;
  /** She is on her way out; the host ignores its back button. */
  preventGoBack(): boolean;
  /** The player has begun to slide down, or is back up. */
  minimised(): void;
  restored(): void;
};
