/*
 * Lines up the navigation bar in its many combinations of props, each with a caption, followed by
 * one bar that can be operated and a row of header icons in several sizes. The combinations are
 * data in a list that the page maps over, so a new case needs one more entry. The sample profile
 * goes into the shared store when the module loads, before the page first renders under that
 * store's provider.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { saveProfileData } from '@/services/profile/profile';
import type { UserProfile } from '@/services/profile/UserProfile';
import { HomeIcon, OpenEnvelopeIcon, TrashIcon } from '@/shell/header/drawings';
import { NavBar } from '@/shell/header/NavBar';
import { store } from '@/store/store';

// Runs once on import, outside rendering, so drawing the page again does not dispatch again. The
// cast lets a single field pass as a whole profile; the other fields are simply absent.
store.dispatch(saveProfileData({ num_notifications: 12 } as UserProfile));

type Bar = ComponentProps<typeof NavBar>;

/**
 * The first member of each pair is both React key and caption, so it must be unique. The second is
 * spread onto NavBar, and typing it from the component's own props makes a renamed prop fail to
 * compile here.
 */
const bars: [string, Bar][] = [
  ['home', { appLogoHeader: true, displayWaterTracker: true, showProfileImage: true }],
  ['back', { canGoBack: true, navTitle: 'Planner' }],
  [
    'bell',
    {
      displayNotifBell: true,
      navTitle: 'Community',
      showSearchAction: true,
      showProfileImage: true,
    },
  ],
  [
    'circle',
    { canGoBack: true, circleBack: true, hideBackText: true, backgroundColor: PrimaryColour.Pink },
  ],
  [
    'house',
    { canGoBack: true, goBackHome: true, navTitle: 'Progress', showDeleteProgressPhoto: true },
  ],
  ['mark all as read', { canGoBack: true, navTitle: 'Notifications', showMarkAllAsRead: true }],
  [
    'over a picture',
    {
      noBackText: true,
      canGoBack: true,
      themeLight: true,
      backgroundColor: PrimaryColour.Midnight,
      showSaveOfflineButton: true,
      showDeleteOfflineWorkoutButton: true,
    },
  ],
  [
    'saved',
    {
      backgroundColor: PrimaryColour.Midnight,
      showSaveOfflineButton: true,
      workoutSavedOffline: true,
    },
  ],
  [
    'faded',
    { canGoBack: true, lightHeaderContent: true, navTitle: 'Nutrition', showProfileImage: true },
  ],
  [
    'shadow',
    {
      canGoBack: true,
      bottomShadow: true,
      navTitle: 'A title that is too long for its place',
      hideProfile: true,
      headerRight: <SvgIcons type={ICON_TYPE.Share} />,
    },
  ],
];

export function Page() {
  // Goes to the last bar as switchToHome, and its setter as onSwitchToHome, so the value the bar
  // reports comes back as its new prop.
  const [homeOnly, setHomeOnly] = useState(true);
  return (
    <Provider store={store}>
      {bars.map(([name, bar]) => (
        <View key={name} style={styles.place}>
          <NavBar {...bar} />
          <AppText text={name} fontSize="Xs" style={styles.name} />
        </View>
      ))}
      <View style={styles.place}>
        <NavBar
          canGoBack
          navTitle="Full body"
          backgroundColor={PrimaryColour.Midnight}
          color="white"
          backNavColor="white"
          hideProfile
          displaySwitchToHome
          switchToHome={homeOnly}
          onSwitchToHome={setHomeOnly}
        />
      </View>
      <View style={styles.icons}>
        <TrashIcon />
        <TrashIcon width={28} height={18} />
        <HomeIcon />
        <OpenEnvelopeIcon />
        <TrashIcon width={72} height={84} />
        <HomeIcon width={84} height={72} />
        <OpenEnvelopeIcon width={84} height={84} />
      </View>
    </Provider>
  );
}

/**
 * The fixed height gives each bar a slot of 72, so the next one starts 72 lower whatever the bar
 * itself measures.
 */
const styles = StyleSheet.create({
  place: { height: 72 },
  name: { marginTop: 54, textAlign: 'center' },
  icons: { flexDirection: 'row', alignItems: 'center', padding: SPACING.M, gap: SPACING.Xxxs },
});
