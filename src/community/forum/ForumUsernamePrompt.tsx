/*
 * Shows a dialog for choosing a forum name while the loaded profile has none. Saving checks the
 * text by the forum's rule and sends it with the profile, and a refusal is told in an alert while
 * the dialog stays open for another try. Cancelling only tells the caller, who has to take the
 * prompt away or leave the screen, since no state here changes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { TextInputUnderlineIcon } from '@/components/older/inputs';
import { TrackingModalWrapper } from '@/components/popups/TrackingModalWrapper';
import { useEventTrackingForModal } from '@/components/popups/useEventTrackingForModal';
import { HTTP_STATUS_CODE_BAD_REQUEST } from '@/constants/contentModel';
import { ButtonText, CommunityText } from '@/constants/texts';
import { Button, ButtonHollow } from '@/design/buttons';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import type { ApiFailure } from '@/services/api/ApiClient';
import { updateUserProfile } from '@/services/profile/profile';
import { useProfileData } from '@/services/profile/useProfileData';
import { useAppDispatch } from '@/store/hooks';
import { isForumUsername } from '../rules/isForumUsername';

/**
 * The hook that tracks the choices and the modal wrapper both get this name, so they speak of the
 * same popup.
 */
const POPUP = 'Set Forum Name';

/** Asks a member without a name for one, whenever she comes to the forum. */
export function ForumUsernamePrompt({ onCancel }: { onCancel: () => void }) {
  const dispatch = useAppDispatch();
  // Until the profile is there, `id` is undefined. The dialog waits for it, so that a name not
  // loaded yet is not taken for a missing one.
  const { id, username } = useProfileData();
  // A modal would also lie over a screen opened on top of this one, so it shows only while its own
  // screen has the focus.
  const isOnTop = useScreenFocus();
  const [text, setText] = useState('');
  const [isSaving, setSaving] = useState(false);
  // A profile that was asked for before may come after the name has been saved.
  const [hasChosen, setChosen] = useState(false);
  const { onPopupOptionSelected } = useEventTrackingForModal(POPUP);

  const cancel = () => {
    onPopupOptionSelected(ButtonText.CANCEL);
    onCancel();
  };
  const save = async () => {
    // A text that breaks the rule ends here, before anything is tracked or sent.
    if (!isForumUsername(text)) return alert('', CommunityText.USERNAME_RULE);
    onPopupOptionSelected(CommunityText.SET_USERNAME);
    setSaving(true);
    try {
      await dispatch(updateUserProfile({ username: text }));
      // Reached only when the update went through. A failure jumps to the catch block, so
      // `hasChosen` stays false and the dialog remains.
      setChosen(true);
    } catch (error) {
      alert('', reasonOf(error as ApiFailure));
    }
    // Runs after success and failure alike, since the catch block does not throw again. Without it
    // the button would stay busy after a refusal.
    setSaving(false);
  };

  return (
    <TrackingModalWrapper
      theme={POPUP}
      isVisible={isOnTop && id !== undefined && !username && !hasChosen}
      onBackButtonPress={cancel}
      animationOutTiming={1000}
    >
      <View style={styles.card}>
        <AppText
          text={CommunityText.USERNAME_QUESTION}
          fontSize={FONT_SIZE.L}
          weight={WEIGHT.SemiBold}
          textAlign="center"
        />
        <TextInputUnderlineIcon
          placeholder={CommunityText.USERNAME}
          maxLength={30}
          autoCapitalize="none"
          autoCorrect={false}
          value={text}
          onChangeText={setText}
        />
        <View style={styles.buttons}>
          <ButtonHollow label={ButtonText.CANCEL} onPress={cancel} />
          <Button label={CommunityText.SET_USERNAME} busy={isSaving} onPress={save} />
        </View>
      </View>
    </TrackingModalWrapper>
  );
}

/** The server says what is wrong with a name. */
function reasonOf({ status, data }: ApiFailure) {
  if (!status) Analytics.trackError('ERROR_SETTING_FORUM_USERNAME', undefined, 'warning');
  const reasons = (data as { username?: unknown } | null | undefined)?.username;
  // The shape of the answer is not certain, so it is checked step by step. A bad request with {
  // username: ['Taken', 'Too short'] } gives 'Taken', while an empty list, a plain string or
  // another status gives the general text.
  const [reason] = Array.isArray(reasons) ? reasons : [];
  return status === HTTP_STATUS_CODE_BAD_REQUEST && typeof reason === 'string'
    ? reason
    : CommunityText.USERNAME_FAILED;
}

const styles = StyleSheet.create({
  card: {
    gap: SPACING.S,
    padding: SPACING.M,
    borderRadius: 20,
    backgroundColor: PrimaryColour.White,
  },
  // On a narrow phone one stands above the other.
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap-reverse',
    justifyContent: 'center',
    gap: SPACING.Xxs,
  },
});
