/*
 * Matches a name exactly, case included, to a platform, with OTHERS for the rest.
 */
import { SocialPlatforms } from '@/constants/enums';

export const getAppSharedPlatform = (name: string): SocialPlatforms =>
  Object.values(SocialPlatforms).find((platform) => platform === name) ?? SocialPlatforms.OTHERS;
