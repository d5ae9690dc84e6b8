/*
 * Turns one page of a series into the header, the body and the button label that a screen needs.
 * The label also depends on the page that follows, which is why the whole list and a place are
 * passed in.
 */
import { WORKOUT_SCREEN_TYPE } from '@/constants/contentModel';
import { WorkoutsText } from '@/constants/texts';
import type { WorkoutIntroScreen } from '../api/fetchWorkoutScreens';

/** What one of the pages before a workout shows, and what its button says. */
export function introPage(
  screens: readonly WorkoutIntroScreen[],
  place: number,
  workoutImage?: string | null,
) {
  const page = screens[place];
  if (!page) return undefined;
  const { rpe } = page;
  // An effort page without its data is treated as a plain one and keeps its own title, subtitle
  // and content.
  const isEffort = page.type === WORKOUT_SCREEN_TYPE.Rpe && !!rpe;
  const isHowTo = page.type === WORKOUT_SCREEN_TYPE.HowTo;
  return {
    header: {
      image: rpe?.imageUrl || page.imageUrl || workoutImage,
      title: isEffort || isHowTo ? undefined : page.title,
      videoUrl: page.videoUrl,
      ...(isEffort && { height: 200 }),
    },
    body: isEffort
      ? { title: rpe.title, html: rpe.description }
      : { title: page.subtitle, html: page.content },
    label: labelOf(page.type, screens[place + 1]?.type),
  };
}

function labelOf(type: string, next: string | undefined) {
  // Nothing follows the last page, so its button starts the workout whatever kind it is.
  if (next === undefined) return WorkoutsText.START_WORKOUT;
  // Holds only on the step into the movements: effort to how-to is a lead-in, while how-to to
  // how-to just goes on to the next.
  const leadsToMovements = next === WORKOUT_SCREEN_TYPE.HowTo && type !== WORKOUT_SCREEN_TYPE.HowTo;
  return leadsToMovements ? WorkoutsText.VIEW_MOVEMENTS : WorkoutsText.NEXT;
}
