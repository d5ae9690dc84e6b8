/*
 * Shows a sheet with two buttons and, on consent, marks all notifications as read on the server.
 * Whether the sheet is open is kept in the store, while the waiting is local and has a modal of
 * its own, which can therefore outlast the sheet.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import { useEventTrackingForModal } from '@/components/popups/useEventTrackingForModal';
import { LoadingModal } from '@/components/small/LoadingModal';
import { ButtonText, Errors, NOTIFICATIONS_TEXT } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import { updateUserProfile } from '@/services/profile/profile';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { markAllNotifAsRead } from '../api/notifications';
import { toggleNotificationsModal } from '../state/notifications';

/** Asks whether all notifications shall count as read. `onFailed`: what shows as read may not be. */
export function NotificationActions({ onFailed }: { onFailed: () => void }) {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(({ notifications }) => notifications.modalVisible);
  const [isMarking, setMarking] = useState(false);
  const { onPopupOptionSelected } = useEventTrackingForModal('Notification Centre Actions');

  const close = () => {
    onPopupOptionSelected(ButtonText.CANCEL);
    dispatch(toggleNotificationsModal(false));
  };
  // The order matters: the sheet stays until the server has answered, and the count in the profile
  // is set to zero only after a success.
  const markAll = async () => {
    setMarking(true);
    onPopupOptionSelected(ButtonText.MARK_ALL_READ);
    // A failure comes back as the first entry and is not thrown, so the steps below run in either
    // case.
    const [error] = await dispatch(markAllNotifAsRead());
    close();
    // When this fails, the next look at the profile brings the right count.
    if (!error) await dispatch(updateUserProfile({ num_notifications: 0 })).catch(() => {});
    // The loading modal is told to go before the alert comes, so that the waiting does not go on
    // behind the message.
    setMarking(false);
    if (!error) return;
    alert(Errors.ERROR, Errors.GENERIC);
    // The notification centre passes its `load` here, which asks for the list again and so brings
    // back what the server holds.
    onFailed();
  };

  return (
    <>
      {isOpen && (
        <BottomPopupModal onClosePressed={close}>
          <View style={styles.buttons}>
            <Button
              label={NOTIFICATIONS_TEXT.MARK_ALL_AS_READ}
              size={BUTTON_SIZE.Large}
              onPress={markAll}
            />
            <Button
              label={ButtonText.CANCEL}
              type={BUTTON_TYPE.Tertiary}
              size={BUTTON_SIZE.Large}
              onPress={close}
            />
          </View>
        </BottomPopupModal>
      )}
      <LoadingModal isVisible={isMarking} />
    </>
  );
}

const styles = StyleSheet.create({ buttons: { gap: SPACING.Xxs } });
