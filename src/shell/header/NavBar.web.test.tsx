import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { hearOutsideCalls } from '@/platform/testing/hearOutsideCalls';
import { saveProfileData } from '@/services/profile/profile';
import type { UserProfile } from '@/services/profile/UserProfile';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { store } from '@/store/store';
import { NavBar, type NavBarProps } from './NavBar';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const done: string[] = [];
const does = (name: string) => () => {
  done.push(name);
};
const navigation = {
  pop: does('pop'),
  goBack: does('goBack'),
  push: (route: string) => done.push(`push ${route}`),
  navigate: (route: string) => done.push(`navigate ${route}`),
} as unknown as Navigation;

function show(props: NavBarProps) {
  const page = document.createElement('div');
  act(() =>
    createRoot(page).render(
      <Provider store={store}>
        <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
          <NavBar navigation={navigation} {...props} />
        </SafeAreaInsetsContext>
      </Provider>,
    ),
  );
  return page;
}

function press(page: HTMLElement, label: string) {
  done.length = 0;
  const button = page.querySelector<HTMLElement>(`[aria-label^="${label}"]`);
  act(() => button?.click());
  return done;
}

test.each<[string, NavBarProps, string, string[]]>([
  ['back ends at the first screen of the stack', { canGoBack: true }, 'Back', ['pop']],
  [
    'back may leave the stack',
    { canGoBack: true, goBackToPreviousStack: true },
    'Back',
    ['goBack'],
  ],
  [
    'a screen has its own way back',
    { canGoBack: true, customGoBack: does('own') },
    'Back',
    ['own'],
  ],
  ['a bare arrow without a way back', { noBackText: true }, 'Back', []],
  ['faded: back', { canGoBack: true, lightHeaderContent: true }, 'Back', []],
  ['faded: avatar', { showProfileImage: true, lightHeaderContent: true }, 'Profile', []],
  [
    'faded: search',
    { showSearchAction: true, lightHeaderContent: true },
    'Search',
    ['push SearchScreen'],
  ],
  [
    'the bell comes before the water',
    { displayNotifBell: true, displayWaterTracker: true, goToNotifCenter: does('bell') },
    'Notifications',
    ['bell'],
  ],
  ['water', { displayWaterTracker: true }, 'Water tracker', ['navigate WaterTracker']],
  [
    'a workout that is saved already',
    { showSaveOfflineButton: true, workoutSavedOffline: true, onSaveOffline: does('save') },
    'Saved',
    [],
  ],
])('%s', (_what, props, label, expected) => {
  expect(press(show(props), label)).toEqual(expected);
});

test.each([
  [0, true],
  [1, false],
])('with %i unread notifications "mark all as read" is disabled: %s', (unread, isDisabled) => {
  act(() => {
    store.dispatch(saveProfileData({ num_notifications: unread } as UserProfile));
  });
  const button = show({ showMarkAllAsRead: true }).querySelector('[aria-label="Mark All Read"]');
  expect(button?.getAttribute('aria-disabled') === 'true').toBe(isDisabled);
});

test('the switch for workouts at home tells the screen, then the analytics', () => {
  const heard = hearOutsideCalls('product analytics');
  const onSwitchToHome = jest.fn(() => expect(heard).toEqual([]));
  const page = show({
    hideProfile: true,
    displaySwitchToHome: true,
    onSwitchToHome,
    workoutGroupName: 'Full body',
  });
  act(() => page.querySelector<HTMLElement>('input[type=checkbox]')?.click());
  expect(onSwitchToHome).toHaveBeenCalledWith(true);
  expect(heard.map(({ args }) => args)).toEqual([
    ['Home Workout Toggle Switched On', { 'Workout Group Name': 'Full body' }],
  ]);
});
