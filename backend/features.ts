/*
 * Lists the features whose routes and schema make up the back end, and builds the data they work
 * on. `firstData` collects the starting records and passes them through `presentAll`. `firstState`
 * hands that function, not its result, to `withClock`, so the data is built anew for each start
 * and reset. The shape of `Data` follows from what is collected here.
 */
import { challenges } from './challenges';
import { community } from './community';
import { firstForum } from './community/forum';
import { content } from './content';
import { type Device, devices } from './devices';
import { exercises } from './exercises';
import type { Upload } from './exercises/uploads';
import type { Feature } from './feature';
import { filters } from './filters';
import { guideChallenges } from './guide-challenges';
import { identity } from './identity';
import type { SignInCode } from './identity/codes';
import { media } from './media';
import { members } from './members';
import { firstMembers } from './members/accounts';
import { messages } from './messaging';
import { notifications } from './notifications';
import { firstNotifications } from './notifications/firstNotifications';
import { nutrition } from './nutrition';
import { firstNutrition } from './nutrition/firstNutrition';
import { onboarding } from './onboarding';
import { planner } from './planner';
import { firstPlanner } from './planner/firstPlanner';
import { profile } from './profile';
import { firstPersonalBests } from './profile/personalBests';
import { firstProgressItems } from './profile/progressItems';
import { programs } from './programs';
import { rewards } from './rewards';
import { type Presented, presentAll } from './rewards/badges';
import { sessions } from './sessions';
import { firstSessions } from './sessions/firstSessions';
import { trainers } from './trainers';
import { uploads } from './uploads';
import { videos } from './videos';
import { workouts } from './workouts';

/** Every feature of this back end. */
export const features: Feature[] = [
  members,
  identity,
  onboarding,
  nutrition,
  uploads,
  devices,
  notifications,
  community,
  messages,
  content,
  programs,
  guideChallenges,
  challenges,
  rewards,
  profile,
  trainers,
  workouts,
  filters,
  videos,
  exercises,
  planner,
  sessions,
  { media },
];

/** The data that a back end starts with, and returns to at a reset. */
export const firstData = () => presentAll(collectData());

/**
 * The empty lists and Maps are created at each call, so back ends do not share them. The spreads
 * come first: a key written out below would win over one of the same name in them. The casts tell
 * what the empty lists will hold, which the literals alone cannot.
 */
const collectData = () => ({
  ...firstTraining(),
  ...firstNutrition(),
  members: firstMembers(),
  signInCodes: new Map<string, SignInCode>(),
  uploads: new Map<string, File>(),
  presented: [] as Presented[],
  progressItems: firstProgressItems(),
  personalBests: firstPersonalBests(),
  devices: [] as Device[],
  notifications: firstNotifications(),
  forum: firstForum(),
  notificationSettings: new Map<number, Record<string, boolean>>(),
});

/**
 * Planner and sessions are made together, because the first sessions are derived from the very
 * planner that goes into the data.
 */
function firstTraining() {
  const training = firstPlanner();
  return {
    ...training,
    sessions: firstSessions(training.planner),
    uploadedSets: [] as Upload[],
    tutorialsWatched: [] as { member: number; guide: number }[],
  };
}

/**
 * Read off `collectData`, so a new store added there is known to all handlers without a second
 * declaration.
 */
export type Data = ReturnType<typeof collectData>;
