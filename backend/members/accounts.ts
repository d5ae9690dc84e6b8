import { timeNow } from '../clock';
import { cover } from '../media/cover';
import { type HashedPassword, hashPassword } from './password';

/** A member as the REST API shows her. */
export type UserProfile = {
  id: number;
  email: string;
  first_name: string;
  last_name: string;
  /** Her name in the forum; empty until she chooses one. */
  username: string;
  profile_image: string;
  date_of_birth: string;
  date_joined: string;
  marketing_emails: boolean;
  default_metric_unit: 'METRIC' | 'IMPERIAL';
  default_unit_type: 'METRIC' | 'IMPERIAL';
  num_notifications: number;
  favourite_workouts: number[];
  /** 1 to 6 are Monday to Saturday, 0 and 7 Sunday. */
  week_start_day: number;
  launch_onboarding: boolean;
  referral_program_consent: boolean;
  forum_tagline: string;
  star_club_membership: { tshirt_ordered: boolean };
};

export type Account = {
  profile: UserProfile;
  password: HashedPassword;
  /** The token of a member who registered on the web; links carry it into the app. */
  legacyToken: string;
  /** Sent to her when she has forgotten her password. */
  resetCode?: string;
};

export type Members = {
  accounts: Account[];
  /** Tokens of an earlier round are refused. */
  round: { identity: number; refresh: number };
};

const demoPassword = hashPassword('training1');

export const firstMembers = (): Members => ({
  accounts: [
    { profile: inTheMiddleOfAProgram(), password: demoPassword, legacyToken: 'web-member' },
    { profile: justSignedUp(), password: demoPassword, legacyToken: 'web-second' },
  ],
  round: { identity: 0, refresh: 0 },
});

const inTheMiddleOfAProgram = (): UserProfile => ({
  id: 1204,
  email: 'member@example.com',
  first_name: 'Maya',
  last_name: 'Lindqvist',
  username: 'maya.lifts',
  profile_image: cover({
    shape: 'portrait',
    gradient: 'cream',
    figure: 'woman-curly-hair-medium-light',
  }),
  date_of_birth: '1993-04-18',
  date_joined: '2024-09-02',
  marketing_emails: true,
  default_metric_unit: 'METRIC',
  default_unit_type: 'METRIC',
  num_notifications: 3,
  favourite_workouts: [2001, 2620, 2401, 2501, 2302],
  week_start_day: 1,
  launch_onboarding: false,
  referral_program_consent: true,
  forum_tagline: 'Chasing my first pull-up',
  star_club_membership: { tshirt_ordered: false },
});

const justSignedUp = () =>
  newProfile({
    id: 5731,
    email: 'second@example.com',
    first_name: 'Noor',
    last_name: 'Haddad',
    date_of_birth: '1998-11-06',
    marketing_emails: false,
  });

type SignUpFields = Pick<
  UserProfile,
  'id' | 'email' | 'first_name' | 'last_name' | 'date_of_birth' | 'marketing_emails'
>;

/** The profile of a member who signs up today. */
export const newProfile = (fields: SignUpFields): UserProfile => ({
  ...fields,
  username: '',
  profile_image: '',
  date_joined: new Date(timeNow()).toISOString().slice(0, 10),
  default_metric_unit: 'METRIC',
  default_unit_type: 'METRIC',
  num_notifications: 0,
  favourite_workouts: [],
  week_start_day: 1,
  launch_onboarding: true,
  referral_program_consent: false,
  forum_tagline: '',
  star_club_membership: { tshirt_ordered: false },
});

export const findAccount = ({ accounts }: Members, email: string) =>
  accounts.find(({ profile }) => profile.email.toLowerCase() === email.toLowerCase());
