import type { Challenge } from '@/challenges/types';
import { boxState } from './boxState';

const days = (count: number) => new Date(Date.UTC(2025, 2, 10 + count)).toISOString();
const now = Date.parse(days(0));
const challenge = (from: number, more: Partial<Challenge> = {}) =>
  ({
    isEnabled: true,
    registrationStartDate: days(from),
    startDate: days(from + 7),
    registrationEndDate: days(from + 14),
    endDate: days(from + 35),
    ...more,
  }) as Challenge;

test.each<[string, Challenge, ReturnType<typeof boxState>]>([
  ['registration opens tomorrow', challenge(1), undefined],
  [
    'registration is open',
    challenge(-1),
    { isJoined: false, hasStarted: false, canDismiss: false },
  ],
  [
    'it has started without her',
    challenge(-8),
    { isJoined: false, hasStarted: true, canDismiss: true },
  ],
  ['she has dismissed it', challenge(-8, { status: { hasQuit: true } }), undefined],
  [
    'she left before the start',
    challenge(-1, { status: { hasQuit: true } }),
    { isJoined: false, hasStarted: false, canDismiss: false },
  ],
  ['registration has closed', challenge(-15), undefined],
  [
    'registration never closes',
    challenge(-15, { registrationEndDate: null }),
    { isJoined: false, hasStarted: true, canDismiss: true },
  ],
  [
    'she takes part',
    challenge(-15, { status: { isSubscribed: true } }),
    { isJoined: true, hasStarted: true, canDismiss: false },
  ],
  [
    'she has the badge',
    challenge(-15, { status: { isSubscribed: true, isBadgeEarned: true } }),
    undefined,
  ],
  ['it is over', challenge(-40, { status: { isSubscribed: true } }), undefined],
  ['it is switched off', challenge(-1, { isEnabled: false }), undefined],
  ['its end is unknown', challenge(-1, { endDate: undefined }), undefined],
])('a challenge on the home screen when %s', (_when, shown, state) => {
  expect(boxState(shown, now)).toEqual(state);
});
