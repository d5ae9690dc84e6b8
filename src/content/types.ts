import type {
  CONTENT_ITEM_TYPE,
  CONTENT_ITEMS_SECTION_APPEARANCE,
  CONTENT_LIST_ITEM_TYPE,
  CUSTOM_ITEM_SUBTYPE,
  VIEW_ALL_ACTION_TYPE,
  WORKOUT_TAB_V2_SECTION_TYPE,
} from '@/constants/contentModel';
import type { ICON_TYPE } from '@/design/icons';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import type { Workout } from '@/workout/types';

// What editors compose, as the server sends it. Any field may be missing or null.

type Sent<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/** What a press does. Each type reads at most two of the other fields. */
export type ClickAction = Sent<{
  type: VIEW_ALL_ACTION_TYPE;
  workoutId: number;
  programId: number;
  trainerId: number;
  externalLink: string;
  contentScreenId: string;
  customHtmlTemplateId: string;
  dietTypeId: string;
  timeSlot: string;
}>;

export type ViewAll = Sent<{
  isEnabled: boolean;
  label: string;
  labelColor: string;
  clickAction: ClickAction;
}>;

export type SectionProgram = Sent<{ id: string; programId: number }>;

export type SectionTrainer = Sent<{
  id: string | number;
  title: string;
  isEnabled: boolean;
  subtitle: string;
  imageUrl: string;
  clickAction: ClickAction;
}>;

/** A badge over a picture. */
export type FeaturedIconData = Sent<{
  id: string;
  bgColor: string;
  fillColor: string;
  icon: ICON_TYPE;
}>;

type ItemTrainer = NonNullable<Workout['trainer']>;

/** The summary of a workout, a group of workouts, a program or a challenge, or its whole record. */
export type BackendItemData = Sent<{
  name: string;
  image: string;
  trainer_id: number;
  secondary_trainer_id: number;
  trainer_ids: number[];
  difficulty: string;
  difficulties: string[];
  is_new: boolean;
  is_home_workout: boolean;
  is_video_workout: boolean;
  is_favourite: boolean;
  type_of_workout: string;
  workout_frequency: string;
  duration_workouts: number;
  duration_weeks: number;
  workout_length: Sent<{ min: number; max: number }>;
  children: BackendItemData[];
  // Whole records have their trainers, and programs say the same with other words.
  trainer: ItemTrainer;
  secondary_trainer: ItemTrainer;
  trainers: readonly ItemTrainer[];
  program_duration: number;
  program_frequency: string | number;
  time_per_workout: number;
}> & { id: number };

/** A record of the REST API, by its kind and id. Without data it has to be looked up. */
export type BackendItem = Sent<{
  djangoItemType: CONTENT_LIST_ITEM_TYPE;
  djangoItemId: string;
  djangoItemData: BackendItemData;
}>;

/** Something of the editors' own, or of the REST API. */
type ComposedItem = Sent<{
  id: string;
  isEnabled: boolean;
  type: CONTENT_ITEM_TYPE;
  djangoItem: BackendItem;
  customItemType: CUSTOM_ITEM_SUBTYPE;
  title: string;
  subtitle: string;
  imageUrl: string;
  clickAction: ClickAction;
  featuredIcon: FeaturedIconData;
}>;

export type MealItem = NutritionMeal & Pick<ComposedItem, 'featuredIcon' | 'isEnabled'>;

/** Whatever has a diet type is a meal. */
export type ContentItem = (ComposedItem & { dietType?: null }) | MealItem;

export const isMealItem = (item: ContentItem): item is MealItem => Boolean(item.dietType);

/** A part of a page. What it reads depends on its type. */
export type ContentSection = Sent<{
  id: string;
  title: string;
  type: WORKOUT_TAB_V2_SECTION_TYPE;
  isEnabled: boolean;
  buttonLabel: string;
  bgColor: string;
  buttonBgColor: string;
  /** Text in a section that a content card fills. */
  autoPlay: boolean | string;
  videoUrl: string;
  subtitle: string;
  actionLabel: string;
  imageUrl: string;
  /** The place for which a content card can bring the section. */
  location: string;
  clickAction: ClickAction;
  programs: SectionProgram[];
  trainers: SectionTrainer[];
  viewAll: ViewAll;
  appearance: CONTENT_ITEMS_SECTION_APPEARANCE;
  items: ContentItem[];
}>;

export type WorkoutTabContentScreen = Sent<{
  id: string;
  name: string;
  description: string;
  /** Where the switch for home workouts stands at first. */
  homeOnly: boolean;
  /** Only false hides the switch. */
  enableHomeOnlyToggler: boolean;
  items: ContentItem[];
  sections: ContentSection[];
}>;

export type WorkoutTabSearchScreen = Sent<{ sections: ContentSection[] }>;
