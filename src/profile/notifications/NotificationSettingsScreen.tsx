/*
 * Puts the marketing e-mail switch above the panel of push switches. The e-mail consent is part of
 * the profile and is changed through changeProfile, while the panel loads and changes its own
 * settings. The messaging service and analytics hear of a new consent only after changeProfile has
 * succeeded.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppStrings, UserProfileText } from '@/constants/texts';
import { SPACING } from '@/design/theme';
import { Analytics } from '@/services/analytics/Analytics';
import { setBrazeEmailPreference } from '@/services/messaging/subscriptions';
import { useProfileData } from '@/services/profile/useProfileData';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch } from '@/store/hooks';
import { changeProfile } from '../changeProfile';
import { NotificationSettingsPanel } from './NotificationSettingsPanel';
import { NotifSettingItem } from './NotifSettingItem';
import { SettingsHeading } from './SettingsHeading';

/** What she wants to hear of, by e-mail and by push. */
export function NotificationSettingsScreen({ navigation }: ScreenProps<'NotificationSettings'>) {
  useEffect(() => Analytics.track('Notification Settings Opened'), []);
  const [wantsEmails, changeEmails] = useEmailConsent();

  return (
    <Screen
      navigation={navigation}
      title={AppStrings.profileSettings.TITLE_PROFILE_SETTINGS}
      scroll
      style={styles.page}
    >
      <SettingsHeading
        title="Your Journey"
        text="Receive personalised recommendations, motivating messages and progress tracking."
      />
      <NotifSettingItem
        type="email"
        setting={{ description: UserProfileText.EMAIL }}
        state={wantsEmails}
        onSettingChanged={(_, isOn) => changeEmails(isOn)}
      />
      <NotificationSettingsPanel />
    </Screen>
  );
}

/** The switch moves at once, and shows what the server holds when that has answered her last wish. */
function useEmailConsent() {
  const dispatch = useAppDispatch();
  const { marketing_emails } = useProfileData();
  // Undefined when no change is on its way. It is an object and not a bare boolean so that two
  // wishes for the same position can be told apart.
  const [wish, setWish] = useState<{ isOn: boolean }>();

  const change = async (isOn: boolean) => {
    const own = { isOn };
    setWish(own);
    // On failure nothing is passed on, and clearing the wish below takes the switch back to the
    // stored value.
    if (await dispatch(changeProfile({ marketing_emails: isOn }))) {
      setBrazeEmailPreference({ subscribed: isOn });
      Analytics.track(`Opted ${isOn ? 'Into' : 'Out Of'} Marketing Emails`, {
        'From Profile': true,
      });
    }
    // Only the newest wish is cleared. If she taps on, off and on again, the first answer finds
    // the third wish in place and leaves it, so the switch doesn't jump while later changes are
    // under way.
    setWish((newest) => (newest === own ? undefined : newest));
  };
  // With ?? a wish for off counts as a wish; || would pass over false and show a stored true.
  return [wish?.isOn ?? marketing_emails, change] as const;
}

const styles = StyleSheet.create({ page: { paddingHorizontal: SPACING.S } });
