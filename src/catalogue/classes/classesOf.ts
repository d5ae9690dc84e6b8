import { getTrainerDisplayName, getTrainerFullName } from '@/helpers/trainers';
import type { Trainer } from '@/programs/types';
import type { LiveWorkout } from '@/workout/types';

type Known<Fields> = Partial<Fields> & { id: number };

/** Whose classes are shown. A link knows only the id. */
export type ClassesOf = {
  category?: Known<{ name: string; description: string | null }>;
  /** Counts only without a category. */
  trainer?: Known<Trainer>;
};

/** The classes of a category or of a trainer, what is told about her or it, and the names of the events. */
export function classesOf(
  { category, trainer }: ClassesOf,
  all: readonly LiveWorkout[],
  trainers: readonly Trainer[],
) {
  const known = { ...trainers.find(({ id }) => id === trainer?.id), ...trainer };
  if (category) {
    const classes = all.filter((one) => one.category?.id === category.id);
    const { name, description } = { ...classes[0]?.category, ...category };
    return {
      classes,
      title: name,
      texts: [description, known.live_workouts_biography],
      facts: { 'Category Name': name },
      opened: 'On Demand Category Overview Screen Active',
      tabOpened: 'On Demand Category Overview Sub Tab Clicked',
    };
  }
  const classes = all.filter((one) => trainer && one.trainer?.id === trainer.id);
  const hers = { ...classes[0]?.trainer, ...known };
  return {
    classes,
    title: getTrainerDisplayName(hers),
    texts: [hers.live_workouts_biography],
    facts: { 'Trainer Name': getTrainerFullName(hers) },
    opened: 'Trainer Only On Demand Screen Active',
    tabOpened: 'Trainer On Demand Sub Tab Clicked',
  };
}
