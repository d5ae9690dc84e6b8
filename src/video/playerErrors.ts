/*
 * Names the errors of the class player, gives each its text and checks a config before it is
 * played. The checks run from missing to malformed, and the first that fails decides the code.
 */
import type { VideoConfig } from './OnDemandVideoPlayerView';

/** What the player of a class reports, by number. */
export enum ErrorCodes {
  /**
   * 0 is falsy, so a result has to be compared with undefined. The numbers also appear in the
   * alert, as in "ERR_5".
   */
  URL_MISSING = 0,
  URL_WITHOUT_MUSIC_MISSING = 1,
  SECTION_MALFORMED = 2,
  LABELS_MALFORMED = 3,
  URL_NOT_VALID = 4,
  VIDEO_FAIL = 5,
  APPLE_MUSIC_TOKEN_MISSING = 6,
}

export const ErrorMessages: Record<ErrorCodes, string> = {
  [ErrorCodes.URL_MISSING]: 'video URL string missing',
  [ErrorCodes.URL_WITHOUT_MUSIC_MISSING]: 'video without music URL string missing',
  [ErrorCodes.SECTION_MALFORMED]:
    'groups dictionary missing or not structured as an array of stringly-keyed dictionaries',
  [ErrorCodes.LABELS_MALFORMED]:
    'labels dictionary missing or not structured as a dictionary with strings for keys and values',
  [ErrorCodes.URL_NOT_VALID]: 'video URL string is not a valid url',
  [ErrorCodes.VIDEO_FAIL]: 'video failed to play',
  [ErrorCodes.APPLE_MUSIC_TOKEN_MISSING]: 'apple music token missing',
};

const isAddress = (text: string) => /^https?:\/\/[^\s/]+/i.test(text);

/** Why a class cannot be shown as it was given; undefined when it can. */
export function findConfigError(
  { videoURL, videoWithoutMusicURL, groups }: VideoConfig,
  allowExternalMusicSource: boolean,
  labels: { changeMusicSource: string },
) {
  if (!videoURL) return ErrorCodes.URL_MISSING;
  if (allowExternalMusicSource && !videoWithoutMusicURL) {
    return ErrorCodes.URL_WITHOUT_MUSIC_MISSING;
  }
  // An empty list of groups passes.
  const isWhole = Array.isArray(groups) && groups.every((group) => Array.isArray(group?.sections));
  if (!isWhole) return ErrorCodes.SECTION_MALFORMED;
  if (typeof labels?.changeMusicSource !== 'string') return ErrorCodes.LABELS_MALFORMED;
  // The second address counts only when it may be played.
  const addresses = [videoURL, ...(allowExternalMusicSource ? [videoWithoutMusicURL ?? ''] : [])];
  return addresses.every(isAddress) ? undefined : ErrorCodes.URL_NOT_VALID;
}
