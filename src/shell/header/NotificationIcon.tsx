import { StyleSheet, View } from 'react-native';
import { ICON_TYPE, SvgIcons, standaloneIcon } from '@/design/icons';
import { AppText } from '@/design/text';
import { PrimaryColour } from '@/design/theme';
import { HeaderButton } from './HeaderButton';

type NotificationIconProps = { num_notifications?: number; goToNotifCenter?: () => void };

/** The way to the notifications. The bell is full while some are unread, and holds their number. */
export function NotificationIcon({
  num_notifications = 0,
  goToNotifCenter,
}: NotificationIconProps) {
  const hasUnread = num_notifications > 0;
  return (
    <HeaderButton
      aria-label={hasUnread ? `Notifications, ${num_notifications} unread` : 'Notifications'}
      hitSlop={10}
      onPress={goToNotifCenter}
      style={styles.button}
    >
      {hasUnread ? (
        <>
          <FullBell width={34} height={34} />
          <View style={styles.number}>
            <AppText
              text={num_notifications}
              weight="Bold"
              fontSize="S"
              color={PrimaryColour.White}
            />
          </View>
        </>
      ) : (
        <SvgIcons type={ICON_TYPE.Notification} />
      )}
    </HeaderButton>
  );
}

const FullBell = standaloneIcon(
  256,
  256,
  PrimaryColour.Midnight,
  'M221.8 175.94c-5.55-9.56-13.8-36.61-13.8-71.94a80 80 0 1 0-160 0c0 35.34-8.26 62.38-13.81 71.94A16 16 0 0 0 48 200h40.81a40 40 0 0 0 78.38 0H208a16 16 0 0 0 13.8-24.06M128 216a24 24 0 0 1-22.62-16h45.24A24 24 0 0 1 128 216',
);

const styles = StyleSheet.create({
  button: { width: 34, alignItems: 'flex-start' },
  // In the body of the bell.
  number: { position: 'absolute', top: 8, left: 5, width: 24, height: 24, alignItems: 'center' },
});
