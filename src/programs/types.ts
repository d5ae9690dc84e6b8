import type { UserWorkout, Workout } from '@/workout/types';
import type { GuidePhase as PhaseOffer } from './rules/programPhases';

// Difficulties and trimesters are keys as "BEGINNER" and "TRIMESTER_2". Frequencies are keys as
// "three_times_per_week", which phases have in capitals: compare them with `sameFrequency`.

export type Trainer = {
  id: number;
  first_name: string;
  last_name: string;
  /** Addresses of her portrait and of the picture over her page. */
  image_profile: string | null;
  image_bio: string | null;
  long_biography: string | null;
  live_workouts_biography: string | null;
  has_ondemand_workout: boolean;
  program_information?: { program_description: string } | null;
  /** Not published yet. */
  draft?: boolean;
};

/** The frequencies that a program offers at each difficulty or trimester; null where it is not offered. */
export type Offers = Record<string, string[] | null>;

/** A training program. */
export type Guide = {
  id: number;
  name: string;
  description: string | null;
  /** Recommendations leave it out. */
  short_description?: string;
  image: string | null;
  video_preview_url: string | null;
  video_tutorial: string | null;
  /** In minutes. */
  time_per_workout: number | null;
  /** What the planner shows on days without a workout. */
  rest_day_image: string | null;
  /** In weeks. */
  program_duration: number | null;
  /** As cards show it. */
  program_frequency: string | number | null;
  /** Its phases differ in frequency, so there is none to choose. */
  is_multiple_frequency: boolean;
  is_pre_natal: boolean;
  is_post_natal: boolean;
  difficulty_mapping: Offers | null;
  trimester_mapping: Offers | null;
  /** Null when she has left. */
  trainer:
    | (Pick<Trainer, 'id' | 'first_name' | 'last_name' | 'image_profile'> & {
        image_onboarding: string | null;
      })
    | null;
  secondary_trainer: Pick<Trainer, 'id' | 'first_name' | 'last_name'> | null;
  /** Of a program in a list of content; it counts before the mapping. */
  difficulties?: string[] | null;
};

/** A program as one screen names it to another. Links and editors know only its id. */
export type GuideReference = Pick<Guide, 'id'> & Partial<Guide>;

/** A program that takes the place of an earlier one. Editors write what the program list does not tell. */
export type GuideUpgrade = Guide & { access_btn_text?: string | null };

/** Some weeks of a program, for one difficulty or trimester and one frequency. */
export type GuidePhase = PhaseOffer & {
  id: number;
  /** Its place in the program. */
  phase: number;
  /** What to choose between where the phase may be left out. */
  optional_metadata?: PhaseChoice[] | null;
};

export type PhaseChoice = {
  id: number;
  title: string;
  description: string | null;
  thumbnail: string | null;
  /** With this choice she does the phase. */
  is_optional_phase: boolean;
};

export type GuideWeek = { id: number; name: string; order: number; phaseId: number };

/** A workout of a program, in its week. */
export type GuideWorkout = Workout & { parent: GuideWeek };

export type Equipment = { name: string; image: string | null };

/** The program that a member follows. */
export type UserGuide = {
  id: number;
  guide: Guide;
  difficulty: string;
  workout_frequency: string;
  ppn_trimester: string | null;
  /** The last week that is in her planner. */
  max_week_number: number;
  /** From the program's first day on. */
  user_workouts?: UserWorkout[];
};

/** How a member wants to follow a program. */
export type UserGuideRequest = {
  guide: number;
  /** YYYY-MM-DD */
  start_date: string;
  workout_frequency?: string;
  difficulty?: string;
  ppn_trimester?: string;
  /** The workout to begin with. */
  next_workout?: number;
  set_optional_phase?: boolean;
};

/** What the member can do after the last workout of her program. */
export type NextGuideData = {
  is_last_workout: boolean;
  value?: string;
  next_guide?: string | null;
  next_guide_id?: number | null;
  next_difficulty?: string | null;
  next_frequency?: string | null;
  button_one_text?: string | null;
  button_two_text?: string | null;
};

/** Some weeks that a member joins beside her program. */
export type GuideChallenge = {
  id: number;
  name: string;
  /** May hold HTML. */
  description: string | null;
  short_description: string | null;
  image: string | null;
  video_preview_url: string | null;
  workout_colour: string | null;
  trainers: Pick<Trainer, 'id' | 'first_name' | 'last_name' | 'image_profile'>[];
  /** She chooses difficulty and frequency before she joins. */
  can_customise: boolean;
  difficulties: string[];
  frequencies: string[];
  difficulty_mapping?: Offers | null;
  /** The one that counts where there is nothing to choose. */
  workout_frequency: string | null;
  /** Takes the place of all other frequencies on the screen. */
  workout_frequency_display: string | null;
  duration_weeks: number | null;
  /** The minutes of a workout. */
  duration_workouts: number | null;
  is_available_for_onboarding: boolean;
};

export type GuideChallengeRegistration = {
  id: number;
  guide_challenge: GuideChallenge;
  difficulties: string[];
  workout_frequency: string;
  current_week: number;
};

/** The workouts of a challenge that belong together. */
export type GuideChallengeWorkoutGroup<Item = Workout> = {
  groupName: string | undefined;
  data: Item[];
};
