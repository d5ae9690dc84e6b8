/** A meal as the REST API has it. */
export type LegacyMeal = {
  id: number;
  name: string;
  /** In minutes. */
  cook_time?: number | null;
  thumbnail?: string | null;
  image?: string | null;
  calories?: number | null;
  is_new?: boolean;
  favourite?: boolean;
  /** Only a meal of the member's own has it. */
  created_by?: unknown;
  /** The entries that use this meal. The first stands for it when she marks a planned one. */
  meal_plan_meals?: number[];
};

/** A meal of the REST API for one time of the day, or a day's entry in the member's plan there. */
export type LegacyMealPlanMeal = {
  id: number;
  meal: LegacyMeal;
  time_slot: string | null;
  favourite?: boolean;
  /** The day; only an entry of her plan has it. */
  date?: string | null;
  /** Only for an entry of her plan. */
  eaten?: boolean;
  /** By its name. */
  diet_type?: string | null;
  /** "1801-2200" */
  calorie_range?: string | null;
  /** It goes back as it came. */
  alternative_ingredients?: unknown;
  isNew?: boolean;
  /** One of her own. The app adds it. */
  isNotVerified?: boolean;
  /** When the app stored it, in milliseconds. */
  lastUpdated?: number;
};
