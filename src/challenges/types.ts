import type {
  CHALLENGE_DOCUMENT_TYPE,
  PARAGRAPH_DISPLAY_CONDITION_TYPE,
} from '@/constants/contentModel/challenges';
import type { Trainer } from '@/programs/types';
import type { UserWorkout, Workout } from '@/workout/types';

// Dates are ISO texts. What has no meaning for a kind of challenge is null.

/** A goal for some weeks: an event with a badge at its end, or a competition with workouts of its own. */
export type Challenge = {
  type: CHALLENGE_DOCUMENT_TYPE;
  id: string;
  name: string;
  description?: string | null;
  paragraphs?: ChallengeParagraph[] | null;
  /** Before it the challenge is shown to nobody. */
  registrationStartDate: string;
  registrationEndDate: string | null;
  startDate: string;
  endDate: string;
  badgePlaceholderImageUrl?: string | null;
  badgeImageUrl?: string | null;
  /** The badge of a competition; its parts "Progress fill 1" to "Progress fill 16" fill it. */
  badgeAnimationUrl?: string | null;
  isEnabled?: boolean | null;
  conditions?: ChallengeCondition[] | null;
  status?: ChallengeStatus | null;
  ctaButtonLabel?: string | null;
  ctaType?: string | null;
  ctaWebUrl?: string | null;
  /** Of a calendar page. */
  ctaScreenId?: string | null;

  // Of an event
  logoImageUrl?: string | null;
  color?: string | null;
  backgroundImageUrl?: string | null;

  // Of a competition
  dashboardImageUrl?: string | null;
  showJoinedUsers?: boolean | null;
  communityText?: string | null;
  communityTextAfterJoined?: string | null;
  primaryLogoImageUrl?: string | null;
  secondaryLogoImageUrl?: string | null;
  backgroundTopColor?: string | null;
  backgroundBottomColor?: string | null;
  ctaBottomExclusive?: string | null;
  overviewHeaderImage?: string | null;
  overviewVideoUrl?: string | null;
  overviewPauseInfo?: string | null;
  overviewDescription?: string | null;
  /** The server spells it so. */
  joinedChallngeInfo?: string | null;
  profilePhotos?: string[] | null;
  subChallenges?: SubChallenge[] | null;
};

export type ChallengeParagraph = {
  displayCondition: PARAGRAPH_DISPLAY_CONDITION_TYPE;
  paragraphText: string;
};

export type ChallengeCondition = {
  condition?: string | null;
  equation?: string | null;
  equationValue?: string | null;
  selector?: string | null;
  selectorChoice?: string | null;
};

/** Of the member who asks. */
export type ChallengeStatus = {
  hasQuit?: boolean | null;
  isSubscribed?: boolean | null;
  isBadgeEarned?: boolean | null;
};

/** What a competition is joined for: one trainer, one goal. The list of challenges tells less of it. */
export type SubChallenge = {
  id: number;
  name?: string;
  description?: string | null;
  image?: string | null;
  video_url?: string | null;
  registration_open?: boolean | null;
  user_count?: number | null;
  /** The time of day at which a workout is released, as "06:00:00". */
  release_hour?: string | null;
  /** Workouts are released by the clock of the device. */
  use_user_local_time?: boolean | null;
  trainers?: ChallengeTrainer[] | null;
  difficulties?: string[] | null;
  optional_metadata_workouts?: OptionalWorkoutQuestion | null;
  goal?: ChallengeGoal | null;
};

export type ChallengeTrainer = Pick<Trainer, 'id' | 'first_name' | 'last_name' | 'image_profile'>;

export type ChallengeGoal = {
  id: number;
  title: string;
  description?: string | null;
  icon?: string | null;
};

export type OptionalWorkoutQuestion = {
  id: number;
  title: string;
  description?: string | null;
  /** The field of a registration that the answer fills. */
  key: string;
  action_button_text: string;
  options: OptionalWorkoutOption[] | null;
};

export type OptionalWorkoutOption = {
  id: number;
  title: string;
  description: string | null;
  order?: number | null;
  value: string;
  thumbnail?: string | null;
  /** Stands for the competition where she chose this option. */
  overview_image?: string | null;
};

/** The challenges for a member, and those that she has just completed. */
export type Challenges = { challenges: Challenge[]; completedChallenges: CompletedChallenge[] };

export type CompletedChallenge = {
  challengeId: string;
  challengeName: string;
  badgeEarnedAt?: string | null;
};

/** A member's part in a competition. */
export type CompetitionChallengeRegistration = {
  id: number;
  competition_challenge: {
    id: number;
    name: string;
    image: string | null;
    description: string | null;
  };
  trainer: Trainer;
  difficulty: string;
  /** The value of the option that she chose. */
  optional_workout_type?: string | null;
  optional_preferences?: { title: string; trainer: Trainer } | null;
};

/** A workout of a competition, as the member has it in her planner. */
export type CompetitionWorkoutEntry = Workout & {
  /** YYYY-MM-DD */
  competition_challenge_release_date?: string;
  userWorkout: UserWorkout;
  /** The earlier benchmark to compare the result with. */
  compareBenchmarkForWorkout?: number;
};

export type CompetitionWorkoutGroup = {
  id: number;
  groupName?: string;
  rowData: CompetitionWorkoutEntry[];
};
