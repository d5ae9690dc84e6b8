import type { Feature } from './feature';
import { media } from './media';
import { members } from './members';
import { firstMembers } from './members/accounts';
import { onboarding } from './onboarding';
import { uploads } from './uploads';

/** Every feature of this back end. */
export const features: Feature[] = [members, onboarding, uploads, { media }];

/** The data that a back end starts with, and returns to at a reset. */
export const firstData = () => ({
  members: firstMembers(),
  uploads: new Map<string, File>(),
});
export type Data = ReturnType<typeof firstData>;
