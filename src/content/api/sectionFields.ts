/*
 * Builds GraphQL selection text as plain strings, meant to stand between the braces of a query.
 * The smaller strings are spliced into the larger when the module loads, so each must be declared
 * above its first use. The result is one section selection in two variants, with and without meal
 * fields on its items.
 */
import { mealFields } from '@/nutrition/api/mealFields';

// What the operations select that answer with pages of editors.

const clickActionFields = `
  id
  type
  workoutId
  programId
  trainerId
  externalLink
  contentScreenId
  customHtmlTemplateId
  dietTypeId
  timeSlot
`;

/** What pages tell of a workout or a program. */
export const summaryFields = `
  name
  trainer_id
  secondary_trainer_id
  difficulty
  number_of_weeks
  difficulties
  image
  is_new
  is_home_workout
  is_video_workout
  id
  type_of_workout
`;

/**
 * Children are written out two levels deep because a GraphQL selection cannot recurse; a third
 * level would not be in the answer.
 */
const itemDataFields = `
  ${summaryFields}
  is_favourite
  workout_frequency
  duration_workouts
  duration_weeks
  trainer_ids
  workout_length { min max }
  children { ${summaryFields} children { ${summaryFields} } }
`;

const itemFields = `
  id
  isEnabled
  type
  djangoItem { djangoItemType djangoItemId djangoItemData { ${itemDataFields} } }
  customItemType
  competitionChallenge { name }
  eventChallenge { name }
  title
  subtitle
  imageUrl
  clickAction { ${clickActionFields} }
  featuredIcon { id bgColor fillColor icon }
`;

/** On content pages an item may be a meal. */
export const pageItemFields = `
  ${itemFields}
  ${mealFields}
`;

/**
 * Leaves out `items`, the one selection in which the two exported sections differ.
 */
const sectionOwnFields = `
  id
  title
  type
  isEnabled
  buttonLabel
  bgColor
  buttonBgColor
  autoPlay
  videoUrl
  subtitle
  actionLabel
  imageUrl
  location
  clickAction { ${clickActionFields} }
  programs { id programId }
  trainers { id title isEnabled subtitle imageUrl clickAction { ${clickActionFields} } }
  viewAll { id isEnabled label labelColor clickAction { ${clickActionFields} } }
  appearance
`;

export const sectionFields = `
  ${sectionOwnFields}
  items { ${itemFields} }
`;

export const pageSectionFields = `
  ${sectionOwnFields}
  items { ${pageItemFields} }
`;
