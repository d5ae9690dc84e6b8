/*
 * Chooses the one or two short texts beside an item's title from its kind, its data and the
 * appearance. Meals get none, and custom items show the subtitle that editors wrote. For server
 * records the names, duration and level are worked out first, and the appearance then decides
 * which of them are shown and where. Programs have a summary of their own, used only in the
 * featured carousel.
 */
import {
  CONTENT_ITEMS_SECTION_APPEARANCE as Appearance,
  CONTENT_ITEM_TYPE,
} from '@/constants/contentModel';
import { ContentText } from '@/constants/texts/contentText';
import { formatDifficultyString } from '@/helpers/programLabels';
import { toLower } from '@/helpers/texts';
import { getTrainerDisplayName } from '@/helpers/trainers';
import { getNumberForWorkoutFrequency } from '@/helpers/workoutFrequency';
import type { Trainer } from '@/programs/types';
import { getMinMaxTimeForWorkout } from '@/workout/rules/listTexts';
import type { BackendItemData, ContentItem } from '../types';
import { isMealItem } from '../types';

type Trainers = readonly Trainer[];
type SecondaryTitles = { subtitle?: string; extraTitle?: string };

/**
 * Drops empty parts, so that no separator is left dangling: "Ana" and an empty duration give
 * "Ana". With no parts left it gives undefined rather than an empty text.
 */
const joined = (...parts: (string | undefined | null | false)[]) =>
  parts.filter(Boolean).join(' | ') || undefined;

/** What stands beside the title of an item. Each appearance has room for something else. */
export function generateSecondaryTitles(
  item: ContentItem,
  appearance: Appearance,
  trainers: Trainers = [],
): SecondaryTitles {
  if (isMealItem(item)) return {};
  if (item.type === CONTENT_ITEM_TYPE.CustomItem) return { subtitle: item.subtitle ?? undefined };
  const { djangoItemData: data, djangoItemType: kind } = item.djangoItem ?? {};
  if (!data) return {};

  const names = trainerNames(data, trainers);
  const duration = getMinMaxTimeForWorkout(data.workout_length);
  const difficulty = formatDifficultyString(data.difficulty);
  switch (appearance) {
    case Appearance.RegularCarousel:
      return { subtitle: names && ContentText.with(names) };
    case Appearance.FeaturedCarousel:
      // The kind is matched by part of its name, whatever the case: "LiveWorkout" gets names and
      // duration, while "Guide" and any other kind without "workout" in it is treated as a
      // program.
      return toLower(kind).includes('workout')
        ? { subtitle: joined(names, duration) }
        : programTitles(data, trainers);
    case Appearance.RegularList:
      return { subtitle: joined(names, duration), extraTitle: difficulty || undefined };
    case Appearance.BoxedList:
      return { subtitle: joined(names, difficulty) };
    default:
      return { subtitle: joined(names, duration) };
  }
}

/** A whole record brings its trainers along, a summary only their ids. */
function trainerNames(data: BackendItemData, trainers: Trainers) {
  const listed = (id?: number | null) => trainers.find((trainer) => id && trainer.id === id);
  const first = data.trainer ?? listed(data.trainer_id);
  // A second trainer known only by id counts only if the first is given by id too.
  const second =
    data.secondary_trainer ?? (data.trainer_id ? listed(data.secondary_trainer_id) : undefined);
  // The second is never shown without a first. If only the first is found, the filter removes the
  // gap, and no "&" appears.
  return first ? [first, second].map(getTrainerDisplayName).filter(Boolean).join(' & ') : undefined;
}

function programTitles(data: BackendItemData, trainers: Trainers): SecondaryTitles {
  const own = data.trainers ?? (data.trainer ? [data.trainer] : undefined);
  // Ids go before trainers in the record. Ids that match nobody leave an empty list, which still
  // gives the summary but no names; only a record with neither ids nor trainers gets no titles.
  const named = data.trainer_ids?.length
    ? trainers.filter(({ id }) => data.trainer_ids?.includes(id))
    : own;
  if (!named) return {};
  const names = named.map(getTrainerDisplayName).join(', ');
  return {
    subtitle: programSummary(data),
    extraTitle: names ? ContentText.with(names) : undefined,
  };
}

function programSummary(data: BackendItemData) {
  // Summaries and whole records name these fields differently, hence the pairs. Eight weeks,
  // "three_times_per_week" and 45 minutes give "8 weeks | 3 days | 45 mins"; a value that is
  // missing or 0 is left out.
  const weeks = data.duration_weeks ?? data.program_duration;
  const days = getNumberForWorkoutFrequency(data.workout_frequency) || data.program_frequency;
  const minutes = data.duration_workouts ?? data.time_per_workout;
  return joined(
    weeks ? ContentText.weeks(weeks) : '',
    days ? ContentText.days(days) : '',
    minutes ? ContentText.mins(minutes) : '',
  );
}
