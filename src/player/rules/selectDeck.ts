import { PlayerText } from '@/constants/texts';
import type { PlayerView } from '../engine/PlayerState';
import { canGoForward } from './canStep';
import { coverCard } from './coverCards';
import type { BannerModel, Card, DeckModel } from './DeckModel';
import { decideBackward } from './decideBackward';
import { minuteLeft } from './decideForward';
import { exerciseCard } from './exerciseCard';
import { countdownCard, finisherCard, previewCard } from './groupCards';
import { headerOf, isPhaseRest } from './header';
import { panelOf } from './panel';
import { currentExercise, exerciseAt } from './places';
import { restCard } from './restCard';
import { benchmarkRepsCard, benchmarkTimeCard, roundsCard } from './resultCards';
import { showsUpNext, upNextCard } from './upNext';

/** What is drawn at this moment. */
export function selectDeck(view: PlayerView, now: number): DeckModel {
  const { host, state, store } = view;
  const { stage, cover, overlay, rest } = state;
  const hasStarted = store.workoutInProgress.workoutStarted;
  const coverModel = coverCard(view);
  const isBehindRest = rest?.place === 'panel';
  const isStill = !hasStarted || !!coverModel || isBehindRest;
  const hasCard = stage.kind === 'exercise' || stage.kind === 'confirm';
  const back = hasCard && !isStill ? previousCard(view, now) : null;
  return {
    header: headerOf(view, now),
    previous: back,
    current: coverModel ? null : currentCard(view, now),
    upNext: isStill && stage.kind !== 'preview' ? null : upNextCard(view, now),
    cover: coverModel,
    showsUpNext: showsUpNext(view),
    drag: { back: !!back, forward: !isStill && canBeDraggedUp(view, now) },
    panel: panelOf(view, now),
    banner: bannerOf(view),
    overlay,
    backButton:
      !host.showQuitWorkoutCard &&
      stage.kind !== 'preview' &&
      stage.kind !== 'countdown' &&
      (!hasStarted || !!cover),
  };
}

/** What holds the middle of the deck. */
function currentCard(view: PlayerView, now: number): Card | null {
  const { stage, rest } = view.state;
  switch (stage.kind) {
    case 'countdown':
      return countdownCard(view, stage.into, { isFirst: stage.first, count: stage.count });
    case 'preview':
      return previewCard(view, stage.into, now);
    case 'finisherChoice':
      return finisherCard(view, true);
    case 'confirm':
      if (stage.card === 'time') return benchmarkTimeCard(view, stage.seconds);
      return stage.card === 'reps' ? benchmarkRepsCard(view, stage) : roundsCard(view, stage);
    default: {
      const isRest =
        stage.kind === 'exercise' && (rest?.place === 'card' || isPhaseRest(view, now));
      return isRest ? restCard(view, now) : exerciseCard(view, currentExercise(view), now);
    }
  }
}

/** Where a step back leads to. */
function previousCard(view: PlayerView, now: number): Card | null {
  const step = decideBackward(view, now);
  if (!step) return null;
  const slot = currentExercise(view);
  switch (step.kind) {
    case 'set':
    case 'exercise': {
      const target = exerciseAt(view, step.index) ?? slot;
      const set = step.kind === 'set' ? step.set : undefined;
      return exerciseCard(view, target, now, { set });
    }
    case 'firstSide':
      return exerciseCard(view, slot, now, { isSecondSide: false });
    default:
      return exerciseCard(view, slot, now);
  }
}

function canBeDraggedUp(view: PlayerView, now: number) {
  const isEmomExercise = minuteLeft(view, now) !== null && !view.state.rest;
  // In its first and last seconds it can't, but nothing is drawn for them.
  return isEmomExercise || canGoForward(view, 'swipe', now);
}

function bannerOf({ state: { banners } }: PlayerView): BannerModel | null {
  const { personalBest, rounds } = banners;
  if (personalBest) return { kind: 'personalBest', ...personalBest };
  return rounds === null ? null : { kind: 'rounds', text: PlayerText.roundsCompleted(rounds) };
}
