import { FavouriteButton } from '@/components/small/FavouriteButton';
import { ThreadText } from '@/constants/texts';
import { PrimaryColour } from '@/design/theme';
import { NavBar } from '@/shell/header/NavBar';
import type { Navigation } from '@/shell/navigation/screenNavigation';

type ThreadBarProps = {
  navigation: Navigation;
  /** She came from a notification, and goes on to the others. */
  isNotified: boolean;
  isFavourite?: boolean;
  /** Missing while there is no post. */
  onToggleFavourite?: () => void;
};

/** Goes on to the other notifications, unless that would close another screen, on which she may be writing. */
function leaveNotified(navigation: Navigation) {
  const [_tabs, ...open] = navigation.getState().routes;
  if (open.length > 1) navigation.pop();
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
