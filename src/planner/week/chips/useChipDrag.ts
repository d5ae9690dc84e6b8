/*
 * Makes a chip draggable. The gesture runs in worklets and calls back through scheduleOnRN at the
 * lift, when the chip crosses the edge of the trash, and at the release. Lifting hides the chip in
 * its row through isAway and gives DragLayer a copy through setLifted, which follows the travel in
 * flown. The release springs back, throws away or moves to another day. All chips share one lifted
 * workout, so steps that run later check that it is still theirs.
 */
import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture, State } from 'react-native-gesture-handler';
import {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { effects } from '@/assets/sounds/effects';
import { PlayerDefaultOptions } from '@/constants/playerConstants';
import { playSound } from '@/platform/soundClips';
import { Analytics } from '@/services/analytics/Analytics';
import { useAppDispatch } from '@/store/hooks';
import type { UserWorkout } from '@/workout/types';
import { moveWeeklyPlannerWorkout } from '../../api/changePlanner';
import { entryFacts, isoDay } from '../../api/plannerEvents';
import type { PlannerWeek } from '../../api/plannerWeek';
import { setCloseEnoughToTrash, setDidTrash, setTrashMode } from '../../state/weeklyPlanner';
import type { DeleteQuestion } from '../overlay';
import { isKept, removeByDrag } from '../removeEntry';
import { type DayRow, dropDay } from './dropDay';
import { endDrag } from './endDrag';
import { fingerIntent } from './fingerIntent';
import { CHIP_HEIGHT } from './PlannerChip';
import { isInTrash, TRASH } from './trash';
import { flight, flown, getLifted, setLifted } from './useLifted';

/** How long the delete target stays after it has swallowed a workout, in milliseconds. */
const SWALLOWING = 650;

export type ChipDrag = {
  entry: UserWorkout;
  week: PlannerWeek;
  /** Where the rows of the days are now. */
  measureDays: () => Promise<DayRow[]>;
  onAskToDelete: (question: DeleteQuestion) => void;
};

/** Lets a planned workout be dragged to another day, or thrown away. No step of it draws the planner anew. */
export function useChipDrag({ entry, week, measureDays, onAskToDelete }: ChipDrag) {
  const dispatch = useAppDispatch();
  /** While the layer over the planner shows it. */
  const isAway = useSharedValue(false);
  // Fed back into isInTrash, which gives the edge some play: at a distance of 95 a chip on its way
  // in is not yet near, while one on its way out still is.
  const isNear = useSharedValue(false);
  const top = useSharedValue(0);
  const width = useRef(0);
  // True from lift to release, so that the cleanup below can tell an unfinished drag from a chip
  // that simply goes away.
  const isHeld = useRef(false);
  // A new chip starts almost at nothing and springs to full size once mounted.
  const growth = useSharedValue(0.001);
  useEffect(() => growth.set(withSpring(1)), [growth]);
  useEffect(
    () => () => {
      // The workout has left the planner under her finger, so nobody reports when she lets go.
      if (isHeld.current) dispatch(endDrag());
    },
    [dispatch],
  );

  // The left edge comes with the call, while top is read from the shared value that the gesture
  // has set just before.
  const lift = (left: number) => {
    isHeld.current = true;
    flight.begin();
    setLifted({ entry, left, top: top.get(), width: width.current });
    isAway.set(true);
    dispatch(setTrashMode(true));
  };

  // Runs only when nearness changes, so a crossing costs one dispatch however many movements it
  // takes.
  const comeNear = (isThere: boolean) => {
    flight.resize(isThere ? 0.6 : 1);
    dispatch(setCloseEnoughToTrash(isThere));
  };

  // Unlike endDrag it leaves the lifted copy alone, because that is still in flight when this
  // runs.
  const sinkTrash = () => {
    dispatch(setCloseEnoughToTrash(false));
    dispatch(setTrashMode(false));
  };

  /** Another one may have been lifted in the meantime. */
  const putDown =
    (lifted = getLifted()) =>
    () => {
      // The default argument notes the lifted workout when putDown is called; the comparison
      // happens when the returned function runs, so a chip lifted in between stays up.
      isAway.set(false);
      if (getLifted() === lifted) setLifted(null);
    };

  const springBack = () => {
    sinkTrash();
    flight.back(putDown());
  };

  const throwAway = async () => {
    // Read once, for the flight and for the check when the timer runs out.
    const lifted = getLifted();
    playSound(effects['trashcan.mp3'], PlayerDefaultOptions);
    dispatch(setDidTrash(true));
    dispatch(setCloseEnoughToTrash(false));
    if (lifted) flight.into(lifted, TRASH);
    setTimeout(() => {
      // The timer does not wait for the removal below. If another workout has been lifted within
      // the 650 ms, that drag goes on undisturbed.
      if (getLifted() === lifted) dispatch(endDrag());
    }, SWALLOWING);

    await dispatch(removeByDrag(entry, week));
    // If the server has refused, it is still there.
    isAway.set(false);
  };

  const release = async (travelled: number, isDone: boolean) => {
    isHeld.current = false;
    // A gesture that was cancelled changes nothing, even if the chip was over the trash.
    if (!isDone) return springBack();
    if (isNear.get()) {
      // While the question is open, the copy and the delete target stay as they are; onYes or onNo
      // carries on from there.
      if (isKept(entry)) onAskToDelete({ entry, onYes: throwAway, onNo: springBack });
      else throwAway();
      return;
    }
    // The middle of the chip decides, not the finger: with top 300 and 60 travelled, y is 300 + 60
    // + 15 = 375. If rows begin at 320 and 380, that is the day at 320. Above the first row there
    // is no day, and the chip springs back as it does on its own day.
    const day = dropDay(await measureDays(), top.get() + travelled + CHIP_HEIGHT / 2);
    if (!day || day === entry.date) return springBack();

    sinkTrash();
    flight.vanish(putDown());
    Analytics.track('Move Workout', { ...entryFacts(entry), 'Selected Date': isoDay(day) });
    dispatch(moveWeeklyPlannerWorkout({ ...week, id: entry.id, date: day }));
  };

  const gesture = useDragGesture({ top, isNear, lift, comeNear, release });
  const look = useAnimatedStyle(() => ({
    opacity: isAway.get() ? 0 : 1,
    transform: [{ scale: growth.get() }],
  }));
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    width.current = nativeEvent.layout.width;
  };
  // A function, so that it is read at the moment of the press; a change of the shared value does
  // not render the chip.
  return { gesture, look, onLayout, isAway: () => isAway.get() };
}

type Drag = {
  /** Where the chip was on the screen when the finger took it. */
  top: SharedValue<number>;
  isNear: SharedValue<boolean>;
  lift: (left: number) => void;
  comeNear: (isThere: boolean) => void;
  release: (travelled: number, isDone: boolean) => void;
};

/** Follows the finger beside the app's own code, and tells that only of the moments that matter. */
function useDragGesture({ top, isNear, lift, comeNear, release }: Drag) {
  const touched = useSharedValue({ x: 0, y: 0 });
  const { x: flownX, y: flownY } = flown;
  return Gesture.Pan()
    .manualActivation(true)
    .onTouchesDown(({ changedTouches: [touch] }) => {
      'worklet';
      if (touch) touched.set({ x: touch.absoluteX, y: touch.absoluteY });
    })
    .onTouchesMove(({ state, changedTouches: [touch] }, manager) => {
      'worklet';
      // Decides only until the gesture is active or has failed. From the first touch, 3 aside and
      // 8 down is a drag, since 8 is over 5 and over 3.3; 12 aside and 8 down is a scroll.
      if (!touch || state !== State.BEGAN) return;
      const { x, y } = touched.get();
      const intent = fingerIntent(touch.absoluteX - x, touch.absoluteY - y);
      if (intent === 'drag') manager.activate();
      if (intent === 'scroll') manager.fail();
    })
    .onStart(({ absoluteX, absoluteY, x, y }) => {
      'worklet';
      // The value outlives a drag, so without this a chip last let go over the trash would begin
      // the next one as near.
      isNear.set(false);
      // The finger in the window less the finger within the chip gives the chip's upper edge: 340
      // - 12 = 328. It must be set before lift is scheduled, which reads it.
      top.set(absoluteY - y);
      scheduleOnRN(lift, absoluteX - x);
    })
    .onUpdate(({ translationX, translationY }) => {
      'worklet';
      flownX.set(translationX);
      flownY.set(translationY);
      // Only the height counts, measured from the chip's upper edge. In a window 800 high the
      // trash is at 720, so a chip from 300 that has travelled 380 is 40 away and near.
      const isThere = isInTrash(isNear.get(), Math.abs(top.get() + translationY - TRASH.y));
      if (isThere === isNear.get()) return;
      isNear.set(isThere);
      scheduleOnRN(comeNear, isThere);
    })
    .onEnd(({ translationY }, isDone) => {
      'worklet';
      scheduleOnRN(release, translationY, isDone);
    });
}
