import { toggleNotificationsModal } from '@/community/state/notifications';
import { ButtonText } from '@/constants/texts';
import { useTheme } from '@/design/theme';
import { useProfileData } from '@/services/profile/useProfileData';
import { useAppDispatch } from '@/store/hooks';
import { OpenEnvelopeIcon } from './drawings';
import { HeaderButton } from './HeaderButton';

/** Lets the notification centre ask whether all notifications shall count as read. */
export function MarkAllAsReadIcon() {
  const dispatch = useAppDispatch();
  const { Primary, Grays } = useTheme().COLOUR;
  const { num_notifications: unread } = useProfileData();
  return (
    <HeaderButton
      aria-label={ButtonText.MARK_ALL_READ}
      disabled={!unread}
      onPress={() => dispatch(toggleNotificationsModal(true))}
    >
      <OpenEnvelopeIcon fill={unread ? Primary.Midnight : Grays.OriginalGray} />
    </HeaderButton>
  );
}
