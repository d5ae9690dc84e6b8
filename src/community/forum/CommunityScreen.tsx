/*
 * Puts the posts and the favourites into two tabs that share one set of actions for opening,
 * writing and tracking. The screen itself holds only the index of the open tab; the unread count
 * comes from the profile, which is fetched anew on each focus. A prompt for the forum username
 * lies over the tabs, and cancelling it leads to the dashboard.
 */
import { useState } from 'react';
import { useOnDidFocus } from '@/components/hooks/useOnDidFocus';
import { TabLabel } from '@/components/older/TabLabel';
import { Tabs } from '@/components/older/Tabs';
import { CommunityText } from '@/constants/texts';
import { messagingService } from '@/platform/messagingService';
import { Analytics } from '@/services/analytics/Analytics';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { getUserProfile } from '@/services/profile/profile';
import { useProfileData } from '@/services/profile/useProfileData';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { setActiveTab } from '@/store/general';
import { useAppDispatch } from '@/store/hooks';
import type { ForumPost, ForumTag } from '../state/ForumPost';
import { FavouritesTab } from './FavouritesTab';
import { ForumUsernamePrompt } from './ForumUsernamePrompt';
import { PostsTab } from './PostsTab';

export type CommunityParams =
  | {
      /** In milliseconds. Who sends her here with a new one wants the posts to be asked for again. */
      refreshForumTimeStamp?: number;
    }
  | undefined;

/**
 * The order matters: `index` points into this list, and `isActive` below relies on the favourites
 * being at 1.
 */
const routes = [
  { key: 'posts', title: CommunityText.POSTS },
  { key: 'favourites', title: CommunityText.FAVOURITES },
];

/** The forum. */
export function CommunityScreen({ navigation, route }: ScreenProps<'Community'>) {
  const dispatch = useAppDispatch();
  const { num_notifications: unread } = useProfileData();
  const [index, setIndex] = useState(0);
  const tabName = routes[index]?.title;

  // Runs on each focus, not only on mount, so the count is also refreshed when she comes back from
  // the notifications or a thread.
  useOnDidFocus(navigation, 'dark-content', () => {
    Analytics.track('Community Tab Active', {}, true);
    dispatch(setActiveTab('Community'));
    // Brings the number in the bell. Without it the bell stays as it was.
    dispatch(getUserProfile()).catch(() => {});
  });

  const openNotifications = () => {
    messagingService.logCustomEvent('Notification Centre Opened', {});
    Analytics.track('Notification Centre Opened', { 'Unread Notification': unread });
    navigation.navigate('NotificationCentre');
  };
  const openTab = (chosen: number) => {
    // A press on the open tab is no change, so it is not logged as one.
    if (chosen === index) return;
    TrackingServices.Mparticle.logScreenEvent('Community', { tab_name: tabName });
    setIndex(chosen);
  };

  // Both tabs get the same actions, so a new one has to make sense for each of them. `refreshedAt`
  // is undefined unless the route brought a timestamp.
  const actions = {
    refreshedAt: route.params?.refreshForumTimeStamp,
    // Hands over the whole post, not just its id, so the thread has something to start from.
    onOpen: (post: ForumPost) => navigation.navigate('CommunityThreadDetail', { item: post }),
    onWrite: () => navigation.navigate('CommunityCreateThread'),
    // Logs a tag as a place within the open tab: the tab's title with the tag's name below it.
    onTagUsed: ({ name }: ForumTag) => {
      const place = { tab_name: tabName, sub_tab_name: name };
      TrackingServices.Mparticle.logScreenEvent('Community', place);
    },
  };

  return (
    <Screen
      navigation={navigation}
      testID="communityScreen"
      bar={
        <NavBar
          navigation={navigation}
          appLogoHeader
          displayNotifBell
          goToNotifCenter={openNotifications}
          showProfileImage
        />
      }
    >
      <Tabs
        navigationState={{ index, routes }}
        onIndexChange={openTab}
        renderLabel={TabLabel}
        renderScene={({ key }) =>
          key === 'posts' ? (
            <PostsTab {...actions} />
          ) : (
            <FavouritesTab {...actions} isActive={index === 1} />
          )
        }
      />
      <ForumUsernamePrompt onCancel={() => navigation.navigate('Dashboard')} />
    </Screen>
  );
}
