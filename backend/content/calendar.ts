/*
 * Builds a calendar whose dates move with the present day, so that it looks current whenever the
 * demo runs. The texts are fixed, and calendarScreen turns their places in the week into dates on
 * each call.
 */
import { addDays, day, mondayOf } from '../days';

/**
 * The number before each text is its day within the week, from 0 for the first to 6 for the last.
 */
const weeks = [
  {
    title: 'Week one',
    subtitle: 'Begin',
    days: [
      [0, 'Choose your three days and put them into your planner.'],
      [2, 'Measure yourself: how many push-ups in one minute?'],
      [5, 'Bring a friend to your workout, in the room or on the phone.'],
    ],
  },
  {
    title: 'Week two',
    subtitle: 'Build',
    days: [
      [0, 'Add one set to the exercise you like least.'],
      [3, 'Live with Derud at 18:30: questions about squats, answers with a smile.'],
      [6, 'Walk for an hour. No music, no steps to count.'],
    ],
  },
  {
    title: 'Week three',
    subtitle: 'Push',
    days: [
      [1, 'Take the next weight up. You are ready.'],
      [4, 'Share the recipe that got you through the week.'],
      [5, 'The long workout. Fifty minutes, all of us, wherever we are.'],
    ],
  },
  {
    title: 'Week four',
    subtitle: 'Celebrate',
    days: [
      [2, 'The same minute of push-ups. Write both numbers side by side.'],
      [4, 'Badges are handed out today.'],
      [6, 'Rest. You have earned every minute of it.'],
    ],
  },
] satisfies { title: string; subtitle: string; days: [number, string][] }[];

/** Four weeks, of which the second is the present one. */
export function calendarScreen({ screenId }: { screenId: string }) {
  // Any other id gives null, as contentScreen does for a page it does not know.
  if (screenId !== 'stronger-together') return null;
  // If the present week begins on the 8th, the start is the 1st. Day 4 of the third week is then 7
  // * 2 + 4 = 18 days later, on the 19th.
  const start = addDays(mondayOf(day()), -7);
  return {
    id: screenId,
    name: 'Stronger Together',
    description: 'What happens on which day',
    color: '#CCF3F7',
    weeks: weeks.map(({ days, ...week }, number) => ({
      ...week,
      days: days.map(([place, description]) => ({
        date: addDays(start, 7 * number + place),
        description,
      })),
    })),
  };
}
