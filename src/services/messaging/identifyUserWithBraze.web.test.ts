/*
 * Signs the same member in twice against recorded messaging calls: the first time sends her whole
 * profile, the second only the change of user.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { hearOutsideCalls } from '@/platform/testing/hearOutsideCalls';
import type { UserProfile } from '@/services/profile/UserProfile';
import { identifyUserWithBraze } from './identifyUserWithBraze';

const heard = hearOutsideCalls('messaging');
/**
 * The goal and the email attribute are sent by promises that identifyUserWithBraze does not await;
 * a timer turn lets them finish before the calls are compared.
 */
const settled = () => new Promise((done) => setTimeout(done));

const ada = {
  id: 7,
  email: 'ada@example.com',
  first_name: 'Ada',
  last_name: '',
  date_of_birth: '1990-07-15',
  marketing_emails: false,
} as UserProfile;

test('a profile is filled in at the first sign-in on a device, and only then', async () => {
  // Damaged JSON reads as an empty list, so she counts as new here, and the key is then
  // overwritten with [7].
  await keyValueStore.setItem('INIT_WITH_BRAZE', 'half a {');
  await keyValueStore.setItem('MacrosDataKey', '{"profile":{"goal":["Build muscle"]}}');
  await identifyUserWithBraze(ada, 'VEGAN');
  await settled();
  expect(heard.map(({ call, args }) => [call, ...args])).toEqual([
    ['changeUser', '7'],
    ['setFirstName', 'Ada'],
    ['setEmail', 'ada@example.com'],
    ['setDateOfBirth', 1990, 7, 15],
    ['setEmailSubscription', 'unsubscribed'],
    ['setAttribute', 'Diet Type', 'Vegan'],
    ['setAttribute', 'Email Subscribe', false],
    ['setAttribute', 'Goal', 'Build muscle'],
  ]);

  heard.length = 0;
  await identifyUserWithBraze(ada);
  expect(heard).toEqual([{ service: 'messaging', call: 'changeUser', args: ['7'] }]);
  expect(await keyValueStore.getItem('INIT_WITH_BRAZE')).toBe('[7]');
});
