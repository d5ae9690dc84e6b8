import { showScreen } from '@/testing/showScreen';
import type { UserWorkout } from '@/workout/types';
import { getUserGuideChallengeWorkouts, loadUserGuideChallenge } from '../api/guideChallenges';
import { storeUserGuideChallenge, storeUserGuideChallengeWorkouts } from '../state/guides';
import type { GuideChallengeRegistration } from '../types';
import { UserGuideChallengeWorkouts } from './UserGuideChallengeWorkouts';

jest.mock('../api/guideChallenges');

test('a link shows her challenge although nothing has loaded it yet', async () => {
  const challenge = { name: 'Core Club', description: '<p>Calm.</p>', trainers: [] };
  const registration = {
    id: 601,
    difficulties: ['BEGINNER'],
    guide_challenge: challenge,
  } as unknown;
  const planned = { id: 5, workout: { id: 1, name: 'Deep Core' } } as UserWorkout;
  jest.mocked(loadUserGuideChallenge).mockReturnValueOnce(async (dispatch) => {
    dispatch(storeUserGuideChallenge(registration as GuideChallengeRegistration));
    return [null, { data: [registration] }] as never;
  });
  jest.mocked(getUserGuideChallengeWorkouts).mockReturnValueOnce(async (dispatch) => {
    dispatch(storeUserGuideChallengeWorkouts([{ groupName: 'Week 1', data: [planned] }]));
    return [null, { data: [planned] }] as never;
  });
  const { page } = await showScreen(UserGuideChallengeWorkouts, undefined);
  expect(getUserGuideChallengeWorkouts).toHaveBeenCalledWith(601);
  expect(page.textContent).toContain('Deep Core');
});
