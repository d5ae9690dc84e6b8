/** A reward. What an operation does not ask for is absent. */
export type Badge = {
  id: string;
  title: string;
  /** HTML, as the text that takes its place once the badge is earned. */
  description?: string | null;
  earnedDescription?: string | null;
  badgeEmptyImageUrl?: string | null;
  badgeCompletedImageUrl?: string | null;
  /** Plays where the badge has just been earned. */
  badgeCompleteAnimationUrl?: string | null;
  /** Plays on the page of an earned badge. */
  badgeCompleteIdleAnimationUrl?: string | null;
  badgeModalAnimationUrl?: string | null;
  /** Until it is earned, it fills up with the member's progress. */
  isProgression?: boolean | null;
  /** With "[currentProgressCount]" and "[requiredProgressCount]". */
  progressionText?: string | null;
  /** Shown only by a check from the dashboard. */
  dashboardReward?: boolean | null;
  isEnabled?: boolean | null;
  order?: number | null;
  isChallenge?: boolean | null;
  prize?: {
    /** Tells the messaging service to send her the code. */
    brazeEvent?: string | null;
    title?: string | null;
    imageUrl?: string | null;
  } | null;
  challenge?: { id: string; name: string; isEventChallenge?: boolean | null } | null;
  userData?: {
    isEarned?: boolean | null;
    isPresented?: boolean | null;
    earnedAt?: string | null;
    presentedAt?: string | null;
    progress?: { requiredTotal: number; current: number } | null;
    earnedCount?: number | null;
    lastReEarnedAt?: string | null;
  } | null;
  conditionSet?: ConditionSet | null;
};

export type BadgeCategory = {
  id: string;
  name: string;
  description?: string | null;
  order?: number | null;
  badges: Badge[];
};

type Condition = {
  id: string;
  prefix?: string | null;
  eventType?: string | null;
  duration?: string | null;
  eventCount?: number | null;
  containerId?: string | null;
  filterType?: string | null;
  filterValue?: string | null;
  dateRange?: string | null;
  dateOne?: string | null;
  dateTwo?: string | null;
  equationType?: string | null;
  equationValue?: string | null;
};

/** How a badge is earned. The server decides it. */
type ConditionSet = {
  id: string;
  type?: string | null;
  conditions: (Condition & {
    subConditions?: (Condition & { containerType?: string | null })[] | null;
  })[];
};
