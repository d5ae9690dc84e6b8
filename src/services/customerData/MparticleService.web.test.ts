/*
 * Checks what reaches the customer-data platform when a member signs in, leaves, navigates or
 * searches. Outside calls are recorded in one shared list, and a new service is built before each
 * test, so the assertions read either that list or the service's own state. Sign-in work goes on
 * after the first call returns, which is why most sign-in tests wait for `settled` before they
 * look.
 */
import { customerData } from '@/platform/customerData';
import { hearOutsideCalls } from '@/platform/testing/hearOutsideCalls';
import { MparticleService } from './MparticleService';

const heard = hearOutsideCalls('customer data');
let service: MparticleService;
beforeEach(() => {
  // Emptied in place, because the recorder handed out this very array and a new one would hear
  // nothing.
  heard.length = 0;
  service = new MparticleService();
});
afterEach(() => jest.restoreAllMocks());

/**
 * A timer fires after the promise callbacks already queued, so work that nobody awaited can finish
 * first.
 */
const settled = () => new Promise((done) => setTimeout(done));
/**
 * Drops the first argument of each call and keeps the name and value as a pair. When a name was
 * written twice, the later value wins.
 */
const attributes = () =>
  Object.fromEntries(
    heard.filter(({ call }) => call === 'setAttribute').map(({ args }) => args.slice(1)),
  );
const ada = {
  id: 7,
  email: 'ada@example.com',
  first_name: 'Ada',
  last_name: '',
  date_of_birth: '1990-07-15',
  marketing_emails: true,
  favourite_workouts: [1, 2],
};

test('a member who signs in gets her attributes; before that nothing is written', async () => {
  // Month 6 is July, so the clock stands one day before her 35th birthday and the expected age is
  // 34. `setTimeout` stays real because `settled` depends on it.
  jest.useFakeTimers({ now: new Date(2025, 6, 14), doNotFake: ['setTimeout'] });
  service.setUserDetailsForMparticleProfile(ada);
  expect(heard).toEqual([]);

  await service.identifyUser(ada);
  await settled();
  jest.useRealTimers();
  expect(attributes()).toEqual({
    $FirstName: 'Ada',
    $Age: '34',
    user_ID: '7',
    date_of_birth: '1990-07-15',
    email_subscribe: 'opted_in',
    number_of_workouts_favourited: '2',
  });
});

test('what she did before she signed in is joined to her profile', async () => {
  // The earlier profile 10 becomes the source and 20 the destination. Both expected times lie 1000
  // below what `seen` answers: 5000 gives 4000, and 9000 gives 8000.
  jest.spyOn(customerData, 'login').mockResolvedValue({ profile: '20', previous: '10' });
  jest.spyOn(customerData, 'seen').mockResolvedValue({ first: 5000, last: 9000 });
  service.identifyUser(ada);
  await settled();
  expect(heard.find(({ call }) => call === 'aliasUsers')?.args).toEqual([
    { sourceMpid: '10', destinationMpid: '20', startTime: '4000', endTime: '8000' },
  ]);
});

test('a login that answers after the member has left changes nothing', async () => {
  service.identifyUser(ada);
  // Called without awaiting the sign-in, so the login is still open when she leaves.
  service.logoutUser();
  await settled();
  expect(service.currentUser).toBeUndefined();
  expect(service.eventSuperProperties).toEqual({ environment: 'app' });
  expect(attributes()).toEqual({});
});

test('the next member has a profile of her own, also when nobody signed out', async () => {
  await service.identifyUser(ada);
  await settled();
  // Forgets the first member's writes, so that the check below sees those for the second alone.
  heard.length = 0;
  await service.identifyUser({ id: 8, email: 'second@example.com', marketing_emails: false });
  await settled();
  expect(service.currentUser).toBe('8');
  expect(attributes()).toEqual({ user_ID: '8' });
});

test('an event carries super-properties, its name and what the caller adds, without empty values', async () => {
  // The empty trainer and the list are dropped. The caller's empty route first replaces
  // 'Dashboard' and is then dropped too, while the caller's event_name wins over 'Started'.
  service.setEventSuperProperties({ level: 3, route: 'Dashboard', trainer: '', list: [1] });
  await service.logEvent('Started', { route: '', event_name: 'Other', weight: null });
  expect(heard[0]?.args).toEqual([
    'Started',
    8,
    { environment: 'app', level: 3, event_name: 'Other' },
  ]);
});

test('a screen is reported unless it reports itself; the route counts either way', async () => {
  await service.logScreenEventOnNavigationStateChanged('WorkoutOverview', {
    route: 'Dashboard',
    screen_name: 'WorkoutOverview',
  });
  expect(heard).toEqual([]);
  expect(service.currentRouteName).toBe('Dashboard');

  // No route is given here, so 'Dashboard' is carried over from the call above; the given
  // screen_name wins over 'Settings'.
  await service.logScreenEventOnNavigationStateChanged('Settings', { screen_name: 'Email' });
  expect(heard[0]?.args).toEqual([
    'Screen Viewed',
    { environment: 'app', route: 'Dashboard', screen_name: 'Email' },
  ]);
});

test('a search without a text is not reported', async () => {
  await service.logContentSearchedEvent({ search_text: '' });
  expect(heard).toEqual([]);
});

test('body data is told whole or not at all, the diet always', async () => {
  const profile = {
    activityLevel: ['Active'],
    goal: ['Lose weight'],
    feet: [5],
    inches: [11],
    weight: '60.5',
    weightUnit: 'kg' as const,
  };
  // Attributes are not written before a member is known, so she has to be identified first.
  await service.identifyUser({ id: 7, email: ada.email });
  await settled();
  heard.length = 0;

  service.setUserCalorieData({ profile: { ...profile, feet: undefined }, dietType: 'Vegan' });
  expect(attributes()).toEqual({ diet_type: 'Vegan' });
  service.setUserCalorieData({ profile, calorieRange: 1800 });
  expect(attributes()).toMatchObject({ height: '5.11', weight: '60', calorie_range: '1800' });
});

test('of a challenge it is told how often she has chosen to train', () => {
  // The challenge's own frequency differs from the member's on purpose: 'four_times' has to win.
  const guide_challenge = { name: 'Six Weeks', trainers: [], workout_frequency: 'three_times' };
  const plan = { guide_challenge, difficulties: ['A', 'B'], workout_frequency: 'four_times' };
  service.setTrackingPropsForUserGuideChallenge(plan);
  expect(service.eventSuperProperties).toMatchObject({
    onboarding_training_plan_difficulty: 'A,B',
    onboarding_training_plan_frequency: 'four_times',
  });
});
