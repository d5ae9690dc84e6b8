import { day, mondayOf } from '../days';
import type { Data } from '../features';
import { doneBy } from '../planner/completion';
import { findWorkout } from '../workouts/findWorkout';

type Done = ReturnType<typeof doneBy>;

const hourOf = ({ at }: { at: string }) => new Date(at).getHours();
const CALM = ['YOGA', 'BARRE', 'RECOVERY', 'STRETCH'];

/** What a badge counts, from what she has done: the moment of each. */
const ofWorkouts = {
  workouts: (done: Done) => done,
  evenings: (done: Done) => done.filter((one) => hourOf(one) >= 18),
  mornings: (done: Done) => done.filter((one) => hourOf(one) < 8),
  calm: (done: Done) =>
    done.filter(({ workoutId }) => CALM.includes(findWorkout(workoutId)?.workout_colour ?? '')),
  weeks: (done: Done) => {
    const mondays = done.map(({ at }) => mondayOf(day(new Date(at))));
    return done.filter((_one, place) => mondays.indexOf(mondays[place] ?? '') === place);
  },
} satisfies Record<string, (done: Done) => Done>;

type OfWorkouts = keyof typeof ofWorkouts;
export type Measure =
  OfWorkouts | 'joined' | 'finished' | 'sets' | 'favourites' | 'recipes' | { workout: number };

const isOfWorkouts = (measure: string): measure is OfWorkouts => Object.hasOwn(ofWorkouts, measure);

/** When a member did what a badge counts, the first time first. */
export function moments(data: Data, member: number, measure: Measure): string[] {
  const done = doneBy(data, member);
  if (typeof measure === 'object') {
    return done.filter(({ workoutId }) => workoutId === measure.workout).map(({ at }) => at);
  }
  if (isOfWorkouts(measure)) return ofWorkouts[measure](done).map(({ at }) => at);

  const profile = data.members.accounts.find((one) => one.profile.id === member)?.profile;
  // Nobody notes when a heart was given.
  const since = profile?.date_joined ?? day();
  const hers = data.standings.filter((one) => one.member === member);
  switch (measure) {
    case 'favourites':
      return (profile?.favourite_workouts ?? []).map(() => since);
    case 'recipes':
      return (data.favouriteMeals.get(member) ?? []).map(() => since);
    case 'joined':
      return hers.filter(({ isSubscribed }) => isSubscribed).map(() => since);
    case 'finished':
      return hers.flatMap(({ completedAt }) => completedAt ?? []).sort();
    case 'sets':
      return data.sessions
        .filter((session) => session.member === member)
        .flatMap(({ exercises }) =>
          exercises.flatMap(({ sets, loggedAt }) => sets.map(() => loggedAt)),
        )
        .sort();
  }
}
