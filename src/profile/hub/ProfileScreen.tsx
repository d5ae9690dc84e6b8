import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionConfirmModal } from '@/components/popups/ActionConfirmModal';
import { useOnDidFocus } from '@/components/small/useOnDidFocus';
import { settings } from '@/constants/settings';
import { AppStrings, ButtonText, ImmutableText } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { styleVariables } from '@/design/styles';
import { AppText, FONT_SIZE, H2 } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { deviceInfo } from '@/platform/deviceInfo';
import { useProfileData } from '@/services/profile/useProfileData';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { ProfileAvatar } from '../ProfileAvatar';
import { useLogOut } from './useLogOut';

const { LOGOUT_TITLE, LOGOUT_DESCRIPTION, LOGOUT_CONFIRM, LOGOUT_DECLINE } = AppStrings.modal;

/** Who is signed in, and the way out. */
export function ProfileScreen({ navigation }: ScreenProps<'Profile'>) {
  const { first_name, last_name } = useProfileData();
  const [isAsked, setAsked] = useState(false);
  const { isLoggingOut, logOut } = useLogOut();
  const { top, bottom } = useSafeAreaInsets();
  useOnDidFocus(navigation, 'dark-content');

  return (
    <View style={[styles.screen, { paddingTop: top + styleVariables.baseNavHeight }]}>
      <NavBar navigation={navigation} navTitle="Profile Settings" canGoBack hideBackText />
      <View style={styles.member}>
        <ProfileAvatar size="large" />
        <H2 text={`${first_name ?? ''} ${last_name ?? ''}`} textAlign="center" />
      </View>
      <View style={[styles.foot, { marginBottom: bottom + SPACING.M }]}>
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
    </View>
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
  screen: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: SPACING.M,
    backgroundColor: PrimaryColour.White,
  },
  member: { alignItems: 'center', gap: SPACING.S, marginTop: SPACING.L },
  foot: { gap: SPACING.Xxs },
});
