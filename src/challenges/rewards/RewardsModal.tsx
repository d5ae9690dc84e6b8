import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Platform, Pressable, StyleSheet, View } from 'react-native';
import { useHardwareBack } from '@/components/hooks/useHardwareBack';
import { PopupTitleHeader } from '@/components/popups/PopupTitleHeader';
import { DeviceWidth } from '@/constants/appConstants';
import { RewardsText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { Gradient } from '@/design/Gradient';
import { AppText, WEIGHT } from '@/design/text';
import { SPACING, useTheme } from '@/design/theme';
import { messagingService } from '@/platform/messagingService';
import { VectorAnimation } from '@/platform/VectorAnimation';
import { Analytics } from '@/services/analytics/Analytics';
import { useRemoteAppSettings } from '@/shell/contexts/RemoteAppSettingsContext';
import { useRewardsSystem } from '@/shell/contexts/RewardsContext';
import type { Badge } from './Badge';
import { BadgeText } from './BadgeText';
import { confirmBadgePresentation } from './badges';

type RewardsModalProps = { badges: Badge[]; onCloseClick: () => void };

/** Hands over what the member has earned, over whichever screen she is on. */
export function RewardsModal({ badges, onCloseClick }: RewardsModalProps) {
  const { Primary, Secondary, Grays } = useTheme().COLOUR;
  const look = useRemoteAppSettings()?.rewards;
  const { goToAchievements } = useRewardsSystem();
  const arrival = useArrival(500);
  const only = badges.length === 1 ? badges[0] : undefined;

  usePresentation(badges);
  useHardwareBack(onCloseClick);

  const collect = () => {
    goToAchievements?.(badges);
    onCloseClick();
  };

  return (
    <View style={styles.window}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: arrival }]}>
        <Pressable
          testID="modalBackdrop"
          aria-hidden
          tabIndex={-1}
          onPress={onCloseClick}
          style={[
            StyleSheet.absoluteFill,
            styles.backdrop,
            { backgroundColor: Grays.OriginalGray },
          ]}
        />
      </Animated.View>
      <Animated.View
        style={{
          opacity: arrival,
          transform: [
            { translateY: arrival.interpolate({ inputRange: [0, 1], outputRange: [100, 0] }) },
          ],
        }}
      >
        <Gradient
          direction="vertical"
          colors={[
            look?.modalTopColor ?? Primary.Midnight,
            look?.modalBottomColor ?? Secondary.PurpleBlue,
          ]}
          style={styles.card}
        >
          <View testID="modalView" role="dialog" aria-modal>
            <PopupTitleHeader
              closeBtnTestId="rewards-modal-close"
              closeButtonColor={Primary.White}
              onClosePressed={onCloseClick}
            />
            <View style={styles.content}>
              {only ? (
                <BadgeText html={only.earnedDescription || only.description} />
              ) : (
                <AppText
                  text={look?.multipleBadgeModalText ?? RewardsText.CONGRATS_ON_MULTIPLE_BADGES}
                  color={Primary.White}
                  weight={WEIGHT.SemiBold}
                  textAlign="center"
                />
              )}
              <Button
                label={only ? RewardsText.COLLECT_BADGE : RewardsText.COLLECT_BADGES}
                type={BUTTON_TYPE.Secondary}
                size={BUTTON_SIZE.Large}
                onPress={collect}
              />
            </View>
          </View>
        </Gradient>
      </Animated.View>
      <BadgeAnimation
        address={only ? only.badgeModalAnimationUrl : look?.multipleBadgeModalAnimationUrl}
      />
    </View>
  );
}

/** Comes in from above, over the card's upper edge. */
function BadgeAnimation({ address }: { address?: string | null }) {
  const arrival = useArrival(1500);
  if (!address) return null;
  return (
    <Animated.View
      style={[
        styles.animation,
        {
          transform: [
            { translateY: arrival.interpolate({ inputRange: [0, 1], outputRange: [-500, -125] }) },
            { scale: arrival.interpolate({ inputRange: [0, 1], outputRange: [FIRST_SCALE, 1] }) },
          ],
        },
      ]}
    >
      <VectorAnimation source={address} style={styles.square} />
    </Animated.View>
  );
}

/** From 0 to 1 in so many milliseconds, once. */
function useArrival(duration: number) {
  const [arrival] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const movement = Animated.timing(arrival, {
      toValue: 1,
      duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    movement.start();
    return () => movement.stop();
  }, [arrival, duration]);
  return arrival;
}

/** Tells that she has seen the badges with which the modal came up, and has her prizes sent. */
function usePresentation(badges: Badge[]) {
  const present = useEffectEvent(() => reportPresentation(badges));
  useEffect(() => present(), []);
}

function reportPresentation(badges: Badge[]) {
  try {
    for (const { prize } of badges) {
      if (prize?.brazeEvent) messagingService.logCustomEvent(prize.brazeEvent, {});
    }
    confirmBadgePresentation(badges.map(({ id }) => id));
  } catch (ex) {
    Analytics.trackError('CONFIRM_REWARDS_BADGES_ERROR', { ex });
  }
}

const SIDE = DeviceWidth - 100;
/** A browser draws an animation as sharp as its first size on the screen allows. */
const FIRST_SCALE = Platform.OS === 'web' ? 1 : 0.1;

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  backdrop: { opacity: 0.6 },
  card: { width: DeviceWidth - 60, borderRadius: 20 },
  // The badge hangs into the upper part of the card.
  content: {
    gap: SPACING.M,
    paddingTop: 96,
    paddingHorizontal: SPACING.S,
    paddingBottom: SPACING.M,
  },
  animation: { position: 'absolute', pointerEvents: 'none' },
  square: { width: SIDE, height: SIDE },
});
