import { useEffect, useState } from 'react';
import { NavigationScreens } from '@/constants/routes';
import { fetchGuideNote, type GuideNote } from '@/content/api/guideNote';
import { getTrainerFullName } from '@/helpers/trainers';
import { useUserGuide } from '@/programs/state/useUserGuide';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useAppSelector } from '@/store/hooks';
import type { OverviewWorkout } from './useOverviewWorkout';

/** The button that opens what the trainer writes on the week of a program workout; nothing for all others. */
export function useGuideNote(
  navigation: Navigation,
  { workout, isLoaded }: OverviewWorkout,
  offline?: boolean,
) {
  const userGuide = useUserGuide();
  const weekNumber = useAppSelector(
    ({ weeklyPlanner }) =>
      weeklyPlanner.workoutsForToday?.find((entry) => entry.workout.id === workout.id)?.week_number,
  );
  const guideId = userGuide?.guide.id;
  const difficulty = userGuide?.difficulty;
  const isWanted = isLoaded && !offline && !!workout.is_guide_workout;
  const [note, setNote] = useState<GuideNote | null>(null);

  useEffect(() => {
    if (!isWanted) return;
    let isHere = true;
    fetchGuideNote(guideId, difficulty, weekNumber).then((found) => {
      if (isHere) setNote(found?.content ? found : null);
    });
    return () => {
      isHere = false;
    };
  }, [isWanted, guideId, difficulty, weekNumber]);

  if (!note) return undefined;
  const open = () => {
    Analytics.track(analyticsEvent.TRAINING_NOTES_OPENED, {
      guideName: userGuide?.guide.name,
      trainerName: getTrainerFullName(userGuide?.guide.trainer),
      difficulty,
      frequency: userGuide?.workout_frequency,
      weekNumber,
      location: 'workoutOverview',
    });
    navigation.navigate(NavigationScreens.GUIDE_WEEK_NOTE, {
      note,
      headerImage: workout.image,
      title: workout.name,
      weekNumber: weekNumber ?? undefined,
    });
  };
  return { label: note.title ?? '', onPress: open };
}
