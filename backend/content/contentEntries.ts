/*
 * Keeps the app's editable texts and pictures in a record by name and exports them as a list. Each
 * entry states only the fields it has; the export puts null in place of the others and adds the
 * name, so the list's entries share one shape. For the duration in weeks that gives the value '6'
 * with null for the rich text and the image.
 */
import type { ContentItemNames } from '../../src/constants/enums';
import type { CDDescriptions, CDHeaders } from '../../src/constants/playerConstants';
import type { ValueOf } from '../../src/constants/valueOf';
import { cover } from '../media/cover';

/**
 * Taken from the app's own constants, so that both sides agree on the names. The imports are types
 * only and load none of the app's code here. The last name is added by hand.
 */
type Name =
  | Exclude<ContentItemNames, 'Challenges'>
  | ValueOf<typeof CDHeaders>
  | ValueOf<typeof CDDescriptions>
  | 'guides.migration_options';

/** The group that the app looks in, and what it finds there. */
type Entry = {
  /**
   * In the entries below this is the last part of the full name, such as 'hours' for
   * 'workout.offline.time.to.live.in.hours'. The type does not check that, so a new entry has to
   * keep to it by itself.
   */
  local_name: string;
  /**
   * Always a string, for numbers too: '72' hours, '24' workouts. The migration options are a whole
   * object written as JSON, which the reader has to parse.
   */
  value?: string;
  /**
   * Stands in place of value in the entries that use it, never beside it. It may hold markup, as
   * the description of the challenge does with its paragraphs, or plain text, as the confirmations
   * do.
   */
  rich_text_value?: string;
  /**
   * What cover returns. It can stand alone, as for the icon, or together with a value, as for the
   * title of the challenge.
   */
  image?: string;
};

/**
 * The record type makes the list complete: a name added to the app's constants does not compile
 * here until it has an entry, and a key that is not among the names is refused.
 */
const entries: Record<Name, Entry> = {
  'competition.challenge.group.title': {
    local_name: 'title',
    value: 'Stronger Together',
    image: cover({
      shape: 'wide',
      gradient: 'flame',
      figure: 'woman-lifting-weights-medium',
      beside: ['trophy', 'fire'],
    }),
  },
  'competition.challenge.group.sub_title': {
    local_name: 'sub_title',
    value: 'Six weeks. One team. Your best self.',
  },
  'competition.challenge.group.short_description': {
    local_name: 'short_description',
    value: 'Lift, sweat and celebrate with thousands of women who started on the same day.',
  },
  'competition.challenge.group.description': {
    local_name: 'description',
    rich_text_value:
      '<p>Pick your trainer and your level, test your strength in week one, and watch the numbers move.</p><p>Each Monday opens a new week of workouts. Finish them all and the last badge is yours.</p>',
  },
  'competition.challenge.group.icon': {
    local_name: 'icon',
    image: cover({ shape: 'square', gradient: 'flame', figure: 'trophy' }),
  },
  'competition.challenge.group.workout_frequency': {
    local_name: 'workout_frequency',
    value: '4 workouts a week',
  },
  'competition.challenge.group.duration_weeks': { local_name: 'duration_weeks', value: '6' },
  'competition.challenge.group.duration.workouts': { local_name: 'workouts', value: '24' },
  'competition.challenge.join.confirmation.header': {
    local_name: 'header',
    rich_text_value: 'Ready for six strong weeks?',
  },
  'competition.challenge.join.confirmation.description': {
    local_name: 'description',
    rich_text_value:
      'Your challenge workouts go into your planner. Your program waits for you until you are back.',
  },
  'competition.challenge.quit.confirmation.header': {
    local_name: 'header',
    rich_text_value: 'Leave the challenge?',
  },
  'competition.challenge.quit.confirmation.description': {
    local_name: 'description',
    rich_text_value:
      'Its workouts leave your planner. What you have trained so far stays in your history.',
  },

  'workout.offline.time.to.live.in.hours': { local_name: 'hours', value: '72' },
  'workout.group.rpe.header': { local_name: 'header', value: 'How hard should it feel?' },
  'workout.group.rpe.description': {
    local_name: 'description',
    value:
      'Rate your effort from 1 to 10. At 5 you could chat along, at 8 you have two good reps left, and at 10 there is nothing left to give.',
  },

  'guide.challenge.on.demand.header': { local_name: 'header', value: 'Challenges' },
  'guide.challenge.on.demand.sub_header': {
    local_name: 'sub_header',
    value: 'A few weeks, one goal',
  },
  'workouts.live_workouts.featured_first_line.header': {
    local_name: 'header',
    value: 'Press play and follow',
  },
  'workouts.live_workouts.featured_first_line.sub_header': {
    local_name: 'sub_header',
    value: 'Full classes, filmed in one take',
  },
  'workouts.live_workouts.featured_second_line.header': {
    local_name: 'header',
    value: 'Short on time?',
  },
  'workouts.live_workouts.featured_second_line.sub_header': {
    local_name: 'sub_header',
    value: 'Done before the kettle boils twice',
  },
  'ondemand.classes.image': {
    local_name: 'image',
    image: cover({
      shape: 'wide',
      gradient: 'lagoon',
      figure: 'woman-in-lotus-position-light',
      beside: ['headphone', 'sparkles'],
    }),
  },
  // By the program's id: the one that takes its place.
  'guides.migration_options': {
    local_name: 'migration_options',
    value: JSON.stringify({ 11: { id: 20, access_btn_text: 'See what is new' } }),
  },
  'dashboard.my_challenges_cta.header': { local_name: 'header', value: 'Up for a challenge?' },
  'dashboard.my_challenges_cta.description': {
    local_name: 'description',
    value: 'Train with everyone else for a few weeks and earn a badge on the way.',
  },
};

/** The texts and pictures that the brand's editors keep. */
export const contentEntries = Object.entries(entries).map(([name, entry]) => ({
  value: null,
  rich_text_value: null,
  image: null,
  ...entry,
  name,
}));
