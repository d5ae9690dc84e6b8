/*
 * Decides how a full-screen video is left and whether that completes its workout. The player's
 * reports go into the `watched` ref, from which `leave` chooses between going back at once and
 * asking first, while `end` completes without a question. Both ways to completion meet in
 * `complete`, which logs it, saves a workout of a competition, and then sets `isCelebrated` or
 * opens the next screen. They share `stage`, which nothing sets back to playing.
 */
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { NavigationScreens } from '@/constants/routes';
import { AppStrings, ButtonText, VideoText } from '@/constants/texts';
import { workoutCompletionTypes } from '@/constants/workoutCompletionTypes';
import {
  canLogGuideChallengeWorkout,
  getGuideChallengeWorkoutAnalytics,
} from '@/helpers/guideChallenges';
import { isChallenge } from '@/helpers/workoutTypes';
import { alert } from '@/platform/alert';
import { messagingService } from '@/platform/messagingService';
import { analyticsEvent, analyticsProps } from '@/services/analytics/events';
import { MPARTICLE_EVENT } from '@/services/customerData/names';
import { takeOver } from '@/shell/navigation/handOver';
import { navigateOnCompetitionChallengeCompleted } from '@/shell/navigation/openers';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/store';
import { openWorkoutComplete } from '@/workout/openWorkoutComplete';
import { getMinMaxTimeForWorkout } from '@/workout/rules/listTexts';
import { finishWorkout } from '@/workout/sync/completions';
import type { FullScreenVideoParams } from './FullScreenVideo';

export type VideoWorkout = ReturnType<typeof useVideoWorkout>;

/** In milliseconds: the question is gone before the next screen comes. */
const AFTER_QUESTION = 100;

/** The ways out of a video: she closes it, or it ends. Either may complete the workout that it is. */
export function useVideoWorkout(navigation: Navigation, params: FullScreenVideoParams) {
  const { onDemandWorkout: workout, userWorkout, routeOrigin } = params;
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isOnline = useIsOnline();
  // Taken over in the initial state, so that later renders do not ask for the trackers again.
  const [trackWorkout] = useState(() => takeOver(params.trackWorkoutEvents));
  const [trackVideo] = useState(() => takeOver(params.trackFullScreenVideoEvents));
  // While it is `asked`, a video that ends is ignored, so the answer alone decides; once it is
  // `over`, leaving just goes back.
  const [stage, setStage] = useState<'playing' | 'asked' | 'over'>('playing');
  const [isCelebrated, setCelebrated] = useState(false);
  /** In seconds, as far as the player has told them. */
  const watched = useRef({ duration: 0, currentTime: 0 });
  const answer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, an answer given just before the screen goes could still navigate or complete the
  // workout afterwards.
  useEffect(() => () => clearTimeout(answer.current), []);

  const tellLeft = () => {
    if (!workout) return;
    // Read from the store at this moment, so that changes to the guide do not render the video
    // again.
    const { userGuideChallenge } = store.getState().guides;
    const { VIDEO_WORKOUT, LIVE_WORKOUT } = analyticsProps;
    const kind = workout.is_video_workout ? VIDEO_WORKOUT : LIVE_WORKOUT;
    trackWorkout?.(analyticsEvent.ON_DEMAND_WORKOUT_LEFT, {
      [analyticsProps.WORKOUT_LENGTH]: getMinMaxTimeForWorkout(workout.workout_length),
      [kind]: true,
      ...(canLogGuideChallengeWorkout(workout) &&
        userGuideChallenge &&
        getGuideChallengeWorkoutAnalytics(userGuideChallenge)),
    });
  };

  // Sets the stage before anything is awaited, so that the screen knows of the end while the
  // workout is being saved. `how` only picks the completion type told to analytics.
  const complete = async (how: 'ON_QUIT' | 'DEFAULT') => {
    if (!workout) return;
    setStage('over');
    const { WORKOUT_COMPLETE } = analyticsEvent;
    messagingService.logCustomEvent(WORKOUT_COMPLETE, {
      [analyticsProps.WORKOUT_NAME]: workout.name,
    });
    trackWorkout?.(WORKOUT_COMPLETE, {
      [analyticsProps.MANUAL_WORKOUT_COMPLETE]:
        AppStrings.workouts.COMPLETION_TYPE[workoutCompletionTypes[how]],
    });

    // One moment for both the saved record and the next screen.
    const endDate = new Date().toISOString();
    // The user workout's id is part of the condition because the record below needs it; a
    // challenge without one goes straight to the next screen.
    const isOfCompetition = isChallenge(workout) && !!userWorkout?.id;
    if (isOfCompetition) {
      const done = {
        workoutId: workout.id,
        workoutName: workout.name,
        userWorkoutId: userWorkout.id,
        workoutExercises: [],
        endDate,
      };
      const accepted = await dispatch(finishWorkout(done, !isOnline));
      // She may have left while it was being saved, and must not be pulled to another screen.
      if (!navigation.isFocused()) return;
      if (accepted) return setCelebrated(true);
    }
    openWorkoutComplete(navigation, {
      workout,
      userWorkout,
      exerciseGroups: [],
      workoutExercises: [],
      completedWorkoutGroupData: {},
      endDate,
      // What was not accepted waits already.
      skipCompletionTracking: isOfCompetition,
    });
  };

  // Makes a handler for an alert button. The timer is kept in `answer`, where unmounting can clear
  // it.
  const afterQuestion = (then: () => void) => () => {
    answer.current = setTimeout(then, AFTER_QUESTION);
  };
  const decline = () => {
    trackVideo?.(MPARTICLE_EVENT.WorkoutLeft);
    afterQuestion(navigation.pop)();
  };

  return {
    stage,
    isCelebrated,
    trackVideo,
    onLoad: ({ duration }: { duration: number }) => {
      watched.current.duration = duration;
    },
    // A ref keeps the newest second without a render for each report, and `leave` and the Cast
    // hook read it when they need it.
    onProgress: (seconds: number) => {
      watched.current.currentTime = seconds;
    },
    getVideoProgressTime: () => watched.current.currentTime,

    /** Asks first whether a workout counts of which she has seen at least half. */
    leave: () => {
      if (stage === 'over') return navigation.pop();
      tellLeft();
      const { duration, currentTime } = watched.current;
      // The duration is 0 until the video has loaded, and then there is no half to measure, so she
      // leaves unasked. Of 100 seconds, 49 go back at once and 50 bring the question.
      if (!workout || !(duration > 0) || currentTime < duration / 2) return navigation.pop();
      setStage('asked');
      alert(VideoText.MARK_COMPLETE, VideoText.SURE_TO_MARK_COMPLETE, [
        { text: ButtonText.NO, onPress: decline },
        { text: ButtonText.YES, onPress: afterQuestion(() => complete('ON_QUIT')) },
      ]);
    },
    /** It cannot be shown, so there is nothing to ask. */
    leaveBroken: () => {
      tellLeft();
      navigation.pop();
    },
    /** The video has ended. */
    end: () => {
      // Keeps the end from completing a workout twice, or from overtaking an open question.
      if (stage !== 'playing') return;
      if (workout) complete('DEFAULT');
      else navigation.pop();
    },

    // Follows the celebration of a competition workout; whether she came from the planner is
    // passed on to the navigation.
    returnToChallenge: () => {
      setCelebrated(false);
      if (!workout) return;
      const isFromPlanner = routeOrigin === NavigationScreens.PLANNER;
      navigateOnCompetitionChallengeCompleted(navigation, workout, isFromPlanner);
    },
  };
}
