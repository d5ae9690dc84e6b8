/*
 * Lists the notifications and opens the thread that a pressed one belongs to. The hook
 * `useNotifications` supplies the list, its loading state and the ways to load, refresh and page.
 * The store's forum posts are used to fill in the opened thread, and the sheet for marking all as
 * read lies over the screen and loads the list again if that fails.
 */
import { FlatList, RefreshControl, StyleSheet } from 'react-native';
import { useEndReachedOnce } from '@/components/lists/useEndReachedOnce';
import { EmptyList } from '@/components/small/EmptyList';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors, NOTIFICATIONS_TEXT } from '@/constants/texts';
import { ICON_TYPE } from '@/design/icons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { Analytics } from '@/services/analytics/Analytics';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { markNotifAsRead } from '../api/notifications';
import { Line } from '../rows/Line';
import type { ForumNotification } from '../state/notifications';
import { ListNotificationItem } from './ListNotificationItem';
import { NotificationActions } from './NotificationActions';
import { useNotifications } from './useNotifications';

/** Who answered her, liked what she wrote, or named her. */
export function NotificationCentre({ navigation }: ScreenProps<'NotificationCentre'>) {
  const dispatch = useAppDispatch();
  // These are only the posts that the forum has loaded so far, so the one a notification speaks of
  // may not be among them.
  const forumPosts = useAppSelector(({ community }) => community.forumPosts);
  const { notifications, state, load, refresh, isLoadingMore, loadMore } = useNotifications();
  // A first load shows its panel in the empty list, whereas 'refreshing' turns only the spinner of
  // the pulled list.
  const isLoading = state === 'loading';

  const open = ({ id, forum_post, notification_type, read }: ForumNotification) => {
    // One that is read already is neither tracked nor marked again. The request is not waited for,
    // so the thread opens at once.
    if (!read) {
      Analytics.track('Notification Read', { 'Notification Type': notification_type });
      dispatch(markNotifAsRead(id));
    }
    // If post 12 is not loaded, `post` is undefined and spreading it adds nothing, so notification
    // 5 opens the thread with { id: 12, notification_id: 5 }. If it is loaded, its other fields go
    // along. The notification's id comes last, so no field of the post can replace it.
    const post = forumPosts.find((one) => one.id === forum_post);
    navigation.navigate('CommunityThreadDetail', {
      item: { id: forum_post, ...post, notification_id: id },
      routeOrigin: 'notification',
    });
  };

  return (
    <Screen
      navigation={navigation}
      bar={
        <NavBar
          navigation={navigation}
          navTitle="Notifications"
          canGoBack
          hideBackText
          showMarkAllAsRead
        />
      }
      over={<NotificationActions onFailed={load} />}
    >
      <FlatList
        {...useEndReachedOnce(loadMore, notifications)}
        data={notifications}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ListNotificationItem item={item} onNotificationItemPress={open} />
        )}
        initialNumToRender={10}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={
          isLoading || state === 'failed' ? (
            <LoadingErrorPanel loading={isLoading} errorMsg={Errors.GENERIC} onReload={load} />
          ) : (
            <EmptyList icon={ICON_TYPE.Notification} text={NOTIFICATIONS_TEXT.NO_NOTIFICATIONS} />
          )
        }
        ListFooterComponent={isLoadingMore ? <LoadingSpinner /> : null}
        refreshControl={<RefreshControl refreshing={state === 'refreshing'} onRefresh={refresh} />}
        contentContainerStyle={styles.whole}
      />
    </Screen>
  );
}

/**
 * Lets the content fill the screen when there are few rows or none, so the empty and error panels
 * have the whole height to stand in.
 */
const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
});
