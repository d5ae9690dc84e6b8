import type { MeasurementSystem } from '@/constants/enums';

/** The signed-in member. All fields come from the server. */
export type UserProfile = {
  id: number;
  email: string;
  first_name: string;
  last_name: string;
  /** Her name in the forum; empty until she chooses one. */
  username: string;
  /** Address of the picture. */
  profile_image: string;
  /** YYYY-MM-DD */
  date_of_birth: string;
  /** Starts with the year and a hyphen. */
  date_joined: string;
  marketing_emails: boolean;
  default_metric_unit: MeasurementSystem;
  /** Her units for amounts of ingredients. */
  default_unit_type: MeasurementSystem;
  num_notifications: number;
  /** Ids of workouts. */
  favourite_workouts: number[];
  /** 1 to 6 are Monday to Saturday; Sunday is 0 or 7, depending on who wrote it, or null. */
  week_start_day: number | null;
  /** The next session starts with the onboarding. */
  launch_onboarding: boolean;
  referral_program_consent: boolean;
  forum_tagline: string;
  star_club_membership: { tshirt_ordered: boolean };
};
