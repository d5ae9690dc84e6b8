import { FavouriteButton } from '@/components/small/FavouriteButton';
import { ThreadText } from '@/constants/texts';
import { PrimaryColour } from '@/design/theme';
import { NavBar } from '@/shell/header/NavBar';
import type { RouteName } from '@/shell/navigation/AppParams';
import type { Navigation } from '@/shell/navigation/screenNavigation';

type ThreadBarProps = {
  navigation: Navigation;
  /** She came from a notification, and goes on to the others. */
  isNotified: boolean;
  isFavourite?: boolean;
  /** Missing while there is no post. */
  onToggleFavourite?: () => void;
};

/** Where she may be in the middle of writing. */
const WRITING: string[] = [
  'CommunityCreateThread',
  'CommunityThreadDetail',
  'ProfileEdit',
  'LogProgress',
] satisfies RouteName[];

/** Goes on to the other notifications, unless that would close what she has begun to write. */
function leaveNotified(navigation: Navigation) {
  const below = navigation.getState().routes.slice(0, -1);
  if (below.some(({ name }) => WRITING.includes(name))) navigation.pop();
  else navigation.navigate('NotificationCentre');
}

export const ThreadBar = ({
  navigation,
  isNotified,
  isFavourite,
  onToggleFavourite,
}: ThreadBarProps) => (
  <NavBar
    navigation={navigation}
    navTitle={ThreadText.THREAD}
    canGoBack
    hideBackText
    customGoBack={isNotified ? () => leaveNotified(navigation) : undefined}
    bottomShadow
    hideProfile
    headerRight={
      onToggleFavourite && (
        <FavouriteButton
          isFavourite={isFavourite}
          onToggle={onToggleFavourite}
          color={PrimaryColour.Midnight}
        />
      )
    }
  />
);
