/*
 * Shows the member's picture and name, the way to editing them, the settings menu and the log-out
 * button, with version and environment in small print below. Logging out takes two steps: the
 * button only opens a confirmation, and confirming there starts the work in useLogOut. The screen
 * itself holds no more than whether that question is open; name and progress come from hooks. Two
 * effects accompany it: one reports the opening, the other closes a picker left open when the
 * screen loses focus.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { hidePickerIfVisible } from '@/components/pickers/activePicker';
import { ActionConfirmModal } from '@/components/popups/ActionConfirmModal';
import { settings } from '@/constants/settings';
import { AppStrings, ButtonText, ImmutableText, UserProfileText } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { AppText, FONT_SIZE, H2, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { deviceInfo } from '@/platform/deviceInfo';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { useProfileData } from '@/services/profile/useProfileData';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { ProfileAvatar } from '../ProfileAvatar';
import { ProfileMenu } from './ProfileMenu';
import { useLogOut } from './useLogOut';

const { LOGOUT_TITLE, LOGOUT_DESCRIPTION, LOGOUT_CONFIRM, LOGOUT_DECLINE } = AppStrings.modal;

/** Who is signed in, her settings, and the way out. */
export function ProfileScreen({ navigation }: ScreenProps<'Profile'>) {
  // Either name may be missing, so the heading below puts an empty text in its place rather than
  // the word "undefined".
  const { first_name, last_name } = useProfileData();
  // Set by the log-out button and cleared only by declining. Confirming leaves it set, so the
  // pop-up stays and shows the progress.
  const [isAsked, setAsked] = useState(false);
  // One flag feeds both the button and the pop-up. It is set when logging out begins and is not
  // set back, as that ends with leaving the screen.
  const { isLoggingOut, logOut } = useLogOut();

  // The empty list makes this count once per mount, not on each return from a screen opened above
  // this one.
  useEffect(() => Analytics.track(analyticsEvent.PROFILE_SETTINGS_OPENED), []);
  const isOnTop = useScreenFocus();
  // What an effect returns is its clean-up. While the screen is on top React keeps
  // hidePickerIfVisible, and runs it when isOnTop turns false or the screen unmounts; coming on
  // top closes nothing.
  useEffect(() => (isOnTop ? hidePickerIfVisible : undefined), [isOnTop]);

  return (
    <Screen
      navigation={navigation}
      title={AppStrings.profileSettings.TITLE_PROFILE_SETTINGS}
      scroll
      style={styles.page}
    >
      <View style={styles.member}>
        <ProfileAvatar size="large" />
        <H2 text={`${first_name ?? ''} ${last_name ?? ''}`} textAlign="center" />
        <AppText
          text={UserProfileText.EDIT_PROFILE}
          color={PrimaryColour.ActiveBlue}
          weight={WEIGHT.SemiBold}
          onPress={() => navigation.navigate('ProfileEdit')}
          style={styles.edit}
        />
      </View>
      <ProfileMenu navigation={navigation} />
      <View style={styles.foot}>
        <Button
          label={ButtonText.LOGOUT}
          size={BUTTON_SIZE.Large}
          busy={isLoggingOut}
          onPress={() => setAsked(true)}
        />
        <SmallPrint text={`${ImmutableText.VERSION}: ${deviceInfo.appVersion}`} />
        {settings.CONFIG_ENV !== 'production' && (
          <SmallPrint text={`${ImmutableText.ENVIRONMENT}: ${settings.CONFIG_ENV}`} />
        )}
      </View>
      <ActionConfirmModal
        isVisible={isAsked}
        theme={ButtonText.LOGOUT}
        title={LOGOUT_TITLE}
        description={LOGOUT_DESCRIPTION}
        confirmText={LOGOUT_CONFIRM}
        declineText={LOGOUT_DECLINE}
        actionInProgress={isLoggingOut}
        onConfirm={logOut}
        onDecline={() => setAsked(false)}
      />
    </Screen>
  );
}

const SmallPrint = ({ text }: { text: string }) => (
  <AppText
    text={text}
    fontSize={FONT_SIZE.Xs}
    color={GraysColour.OriginalGray}
    textAlign="center"
  />
);

const styles = StyleSheet.create({
  page: { gap: SPACING.L, paddingHorizontal: SPACING.S },
  member: { alignItems: 'center', gap: SPACING.Xxs, marginTop: SPACING.S },
  // Room for a finger, without moving what stands around it.
  edit: { padding: SPACING.Xxs, margin: -SPACING.Xxs },
  foot: { gap: SPACING.Xxs, marginBottom: SPACING.M },
});
