import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { NavigationScreens } from '@/constants/routes';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { PrimaryColour } from '@/design/theme';
import { getColorForType } from '@/design/workoutTypeColours';
import { useProfileData } from '@/services/profile/useProfileData';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { TrashIcon } from './drawings';
import { HeaderButton } from './HeaderButton';
import { HomeOnlySwitch } from './HomeOnlySwitch';
import { MarkAllAsReadIcon } from './MarkAllAsReadIcon';
import { useNavColorTheme } from './useNavColorTheme';

export type HeaderActionsProps = {
  navigation?: Navigation;
  themeLight?: boolean;
  lightHeaderContent?: boolean;

  /** Gives the place of the avatar to `headerRight` or the "Home Only" switch. */
  hideProfile?: boolean;
  headerRight?: ReactNode;
  headerRightStyle?: StyleProp<ViewStyle>;
  displaySwitchToHome?: boolean;
  onSwitchToHome?: (isOn: boolean) => void;
  switchToHome?: boolean;
  workoutGroupName?: string;

  showDeleteOfflineWorkoutButton?: boolean;
  onDeleteSavedWorkout?: () => void;
  showSaveOfflineButton?: boolean;
  onSaveOffline?: () => void;
  workoutSavedOffline?: boolean;
  showDeleteProgressPhoto?: boolean;
  onDeleteProgressPhoto?: () => void;
  showProfileImage?: boolean;
  showMarkAllAsRead?: boolean;
  showSearchAction?: boolean;
};

/** The right side of the header. */
export function HeaderActions(props: HeaderActionsProps) {
  const { navigation, lightHeaderContent, workoutSavedOffline, onSaveOffline } = props;
  const savedWorkoutColour = getColorForType(useNavColorTheme());
  return (
    <>
      {props.hideProfile && <InPlaceOfProfile {...props} />}
      {props.showDeleteOfflineWorkoutButton && (
        <HeaderButton aria-label="Delete saved workout" onPress={props.onDeleteSavedWorkout}>
          <TrashIcon fill={savedWorkoutColour} />
        </HeaderButton>
      )}
      {props.showSaveOfflineButton && (
        <HeaderButton
          aria-label={workoutSavedOffline ? 'Saved for offline use' : 'Save for offline use'}
          disabled={lightHeaderContent}
          onPress={workoutSavedOffline ? undefined : onSaveOffline}
          style={lightHeaderContent && styles.faded}
        >
          <SvgIcons
            type={workoutSavedOffline ? ICON_TYPE.DownloadCompleted : ICON_TYPE.Download}
            size={ICON_SIZE.M}
            fill={PrimaryColour.White}
          />
        </HeaderButton>
      )}
      {props.showDeleteProgressPhoto && (
        <HeaderButton aria-label="Delete photo" onPress={props.onDeleteProgressPhoto}>
          <SvgIcons type={ICON_TYPE.Delete} size={ICON_SIZE.S} />
        </HeaderButton>
      )}
      {props.showProfileImage && <Avatar {...props} />}
      {props.showMarkAllAsRead && <MarkAllAsReadIcon />}
      {props.showSearchAction && (
        <HeaderButton
          aria-label="Search"
          onPress={() => navigation?.push(NavigationScreens.SEARCH_SCREEN)}
        >
          <SvgIcons type={ICON_TYPE.Search} />
        </HeaderButton>
      )}
    </>
  );
}

function InPlaceOfProfile({
  headerRight,
  headerRightStyle,
  displaySwitchToHome,
  onSwitchToHome,
  switchToHome,
  workoutGroupName,
}: HeaderActionsProps) {
  if (headerRight) return <View style={[styles.box, headerRightStyle]}>{headerRight}</View>;
  if (!displaySwitchToHome || !onSwitchToHome) return null;
  return (
    <HomeOnlySwitch
      value={switchToHome}
      onChange={onSwitchToHome}
      workoutGroupName={workoutGroupName}
    />
  );
}

function Avatar({ navigation, themeLight, lightHeaderContent }: HeaderActionsProps) {
  const { profile_image: picture } = useProfileData();
  return (
    <HeaderButton
      testID="profileBtn"
      aria-label="Profile"
      disabled={lightHeaderContent}
      onPress={() => navigation?.push(NavigationScreens.PROFILE)}
      style={lightHeaderContent && styles.faded}
    >
      {picture ? (
        <AdvancedImage url={picture} width={32} height={32} style={styles.picture} />
      ) : (
        <SvgIcons
          type={ICON_TYPE.Person}
          fill={themeLight ? PrimaryColour.White : PrimaryColour.Midnight}
        />
      )}
    </HeaderButton>
  );
}

const styles = StyleSheet.create({
  box: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.5 },
  picture: { width: 32, height: 32, borderRadius: 16 },
});
