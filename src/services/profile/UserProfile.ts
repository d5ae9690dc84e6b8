import type { MeasurementSystem } from '@/constants/enums';

/** The signed-in member. All fields come from the server. */
export type UserProfile = {
  id: number;
  email: string;
  first_name: string | null;
  last_name: string | null;
  /** Her name in the forum; empty until she chooses one. */
  username: string | null;
  /** Address of the picture. */
  profile_image: string | null;
  /** YYYY-MM-DD */
  date_of_birth: string | null;
  /** Starts with the year and a hyphen. */
  date_joined: string | null;
  marketing_emails: boolean;
  default_metric_unit: MeasurementSystem;
  /** Her units for amounts of ingredients. */
  default_unit_type: MeasurementSystem;
  num_notifications: number | null;
  /** Ids of workouts. */
  favourite_workouts: number[] | null;
  /** 1 to 6 are Monday to Saturday; Sunday is 0 or 7, depending on who wrote it, or null. */
  week_start_day: number | null;
  /** The next session starts with the onboarding. */
  launch_onboarding: boolean;
  referral_program_consent: boolean;
  forum_tagline: string | null;
  star_club_membership: { tshirt_ordered: boolean } | null;
};
