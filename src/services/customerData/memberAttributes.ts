/*
 * Maps the app's records to the attribute names of the customer-data platform, without sending or
 * storing anything. Each kind of record has its own input type and mapping function, and the
 * member's challenge builds on the mapping of a plain challenge. Unanswered fields mostly stay in
 * the result as null, undefined or empty text, which `cleanAttributes` filters out. Two functions
 * return undefined for an incomplete record, so callers need a fallback.
 */
import { differenceInYears } from 'date-fns/differenceInYears';
import { toDate } from '@/helpers/dates';
import type { MacrosRecord } from '@/helpers/nutritionRecords';
import { getTrainerFullName, type TrainerName } from '@/helpers/trainers';
import { RESERVED_ATTRIBUTES, USER_ATTRIBUTE_VALUES, USER_ATTRIBUTES } from './names';

export type Member = {
  id: number;
  email: string;
  first_name?: string | null;
  last_name?: string | null;
  date_of_birth?: string | null;
  marketing_emails?: boolean | null;
  favourite_workouts?: readonly unknown[] | null;
};

/**
 * The current time is a parameter, so the age depends on the input alone. Only completed years
 * count: born 1990-07-15, she is 34 on 14 July 2025. Without a birth date the age stays null,
 * undefined or empty, and without consent to e-mails the subscription is null.
 */
export const memberAttributes = (member: Member, now: Date) => ({
  [RESERVED_ATTRIBUTES.FirstName]: member.first_name,
  [RESERVED_ATTRIBUTES.LastName]: member.last_name,
  [RESERVED_ATTRIBUTES.Age]:
    member.date_of_birth && differenceInYears(now, toDate(member.date_of_birth)),
  [USER_ATTRIBUTES.UserId]: member.id,
  date_of_birth: member.date_of_birth,
  [USER_ATTRIBUTES.EmailSubscribe]: member.marketing_emails ? USER_ATTRIBUTE_VALUES.OptedIn : null,
});

/**
 * The id is called `user_id` here but `user_ID` among the profile attributes; the two spellings
 * are separate names. Consent is passed on as it is, so false stays false.
 */
export const memberSuperProperties = (member: Member) => ({
  user_id: member.id,
  date_of_birth: member.date_of_birth,
  is_opted_into_marketing_emails: member.marketing_emails,
  email: member.email,
});

export type MemberProgram = {
  guide?: { name?: string; trainer?: TrainerName | null } | null;
  difficulty?: string | null;
  workout_frequency?: string | number | null;
  user_workouts?: readonly { date?: string | null }[] | null;
  ppn_trimester?: string | null;
};

/**
 * The first date is that of the first list entry; nothing is sorted here, so the caller's order
 * decides. An empty trimester becomes the text 'None', as a missing one does.
 */
export const programAttributes = (program: MemberProgram) => ({
  [USER_ATTRIBUTES.ProgramTrainer]: getTrainerFullName(program.guide?.trainer),
  [USER_ATTRIBUTES.ProgramName]: program.guide?.name,
  [USER_ATTRIBUTES.ProgramDifficulty]: program.difficulty,
  [USER_ATTRIBUTES.ProgramFrequency]: program.workout_frequency,
  [USER_ATTRIBUTES.ProgramFirstDate]: program.user_workouts?.[0]?.date,
  [USER_ATTRIBUTES.ProgramTrimester]: program.ppn_trimester || USER_ATTRIBUTE_VALUES.None,
});

export type ChallengePlan = {
  name?: string;
  trainers: readonly TrainerName[];
  difficulties: readonly string[];
  workout_frequency?: string | number | null;
};

/**
 * Difficulties A and B become 'A, B', and an empty list becomes an empty text. `map` also passes
 * the index to `getTrainerFullName`, so a second parameter added there would receive it.
 */
export const challengeAttributes = (challenge: ChallengePlan) => ({
  [USER_ATTRIBUTES.OnboardingTrainer]: challenge.trainers.map(getTrainerFullName).join(', '),
  [USER_ATTRIBUTES.OnboardingPlanName]: challenge.name,
  [USER_ATTRIBUTES.OnboardingPlanDifficulty]: challenge.difficulties.join(', '),
  [USER_ATTRIBUTES.OnboardingPlanFrequency]: challenge.workout_frequency,
});

export type MemberChallengePlan = {
  guide_challenge?: { name?: string; trainers?: readonly TrainerName[] | null } | null;
  difficulties?: readonly string[] | null;
  workout_frequency?: string | number | null;
  current_week?: number | null;
};

/** Undefined while the plan is incomplete. */
export function memberChallengeAttributes(plan: MemberChallengePlan) {
  const { guide_challenge: challenge, difficulties, workout_frequency } = plan;
  // Only missing lists count as incomplete; empty ones pass.
  if (!challenge?.trainers || !difficulties) return undefined;
  // The frequency comes from the member's plan, not from the challenge. Below, the spread has to
  // come first, or its difficulty 'A, B' would replace the member's 'A,B'.
  const { name, trainers } = challenge;
  return {
    ...challengeAttributes({ name, trainers, difficulties, workout_frequency }),
    // Without a blank, unlike that of a challenge she only looks at.
    [USER_ATTRIBUTES.OnboardingPlanDifficulty]: difficulties.join(','),
    [USER_ATTRIBUTES.OnboardingPlanWeekNumber]: plan.current_week,
  };
}

export type CalorieRecord = Partial<Pick<MacrosRecord, 'profile'>> & {
  calorieRange?: string | number | null;
  dietType?: string | null;
};

/** Undefined while an answer of the calculator is missing. */
export function bodyAttributes({ profile }: CalorieRecord) {
  if (!profile) return undefined;
  const { activityLevel, goal, feet, inches, weight, weightUnit } = profile;
  // Checks that the answers are there, not what they hold: [0] inches passes, since a list is
  // truthy. Weight is not checked; '60.5' is cut to 60, and a missing one becomes NaN, which
  // `cleanAttributes` drops.
  if (!activityLevel || !goal || !feet || !inches) return undefined;
  return {
    [USER_ATTRIBUTES.ActivityLevel]: activityLevel[0],
    [USER_ATTRIBUTES.Goal]: goal[0],
    // Reports expect it so: 5 feet 11 inches are 5.11.
    [USER_ATTRIBUTES.Height]: Number.parseFloat(`${feet[0]}.${inches[0]}`),
    [USER_ATTRIBUTES.Weight]: Number.parseInt(String(weight), 10),
    [USER_ATTRIBUTES.WeightUnit]: weightUnit,
  };
}

/**
 * Needs no complete profile, so a diet can be told while the body data is still missing.
 */
export const dietAttributes = ({ calorieRange, dietType }: CalorieRecord) => ({
  [USER_ATTRIBUTES.CalorieRange]: calorieRange,
  [USER_ATTRIBUTES.DietType]: dietType,
});
