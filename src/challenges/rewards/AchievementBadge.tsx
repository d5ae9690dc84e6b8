import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { DeviceWidth } from '@/constants/appConstants';
import { NavigationScreens } from '@/constants/routes';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { useTheme } from '@/design/theme';
import { VectorAnimation } from '@/platform/VectorAnimation';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { badgeProgress } from '../rules/badgeProgress';
import type { Badge } from './Badge';

/** Three of them fit into a row. */
export const REWARD_BADGE_SIZE = (DeviceWidth - 30) / 3 - 4;

export type AchievementBadgeProps = {
  navigation: Navigation;
  badge: Badge;
  opacity?: number;
  /** Plays how it was earned, in place of the picture. */
  displayAchievement?: boolean;
  /** Plays the animation of an earned badge, in place of the picture. */
  displayCompleted?: boolean;
  displayTitle?: boolean;
  badgeSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
  titleTextColor?: string;
};

/** A badge, which leads to its own page. */
export function AchievementBadge({
  navigation,
  badge,
  opacity = 1,
  displayAchievement = false,
  displayCompleted = false,
  displayTitle = true,
  badgeSize = REWARD_BADGE_SIZE,
  containerStyle,
  titleTextColor,
}: AchievementBadgeProps) {
  const { Primary, Grays } = useTheme().COLOUR;
  const isEarned = badge.userData?.isEarned === true;
  const percentage = badgeProgress(badge);
  const animation =
    (displayAchievement && badge.badgeCompleteAnimationUrl) ||
    (displayCompleted && badge.badgeCompleteIdleAnimationUrl);
  const square = { width: badgeSize, height: badgeSize };
  const picture = (url?: string | null) => (
    <AdvancedImage url={url} {...square} style={[square, styles.picture]} />
  );

  return (
    <Touchable
      testID={`badge-${badge.id}`}
      aria-label={badge.title}
      activeOpacity={opacity}
      onPress={() =>
        navigation.navigate(NavigationScreens.ACHIEVEMENT_OVERVIEW, { badge, badgeId: badge.id })
      }
      style={[{ width: badgeSize, opacity }, containerStyle]}
    >
      <View style={square}>
        {/* It is loaded when the animation goes. */}
        <View style={animation && styles.unseen}>
          {picture(isEarned ? badge.badgeCompletedImageUrl : badge.badgeEmptyImageUrl)}
        </View>
        {percentage > 0 && (
          <RisingFill height={(badgeSize * percentage) / 100 + 5}>
            {picture(badge.badgeCompletedImageUrl)}
          </RisingFill>
        )}
        {animation && (
          <VectorAnimation source={animation} style={[StyleSheet.absoluteFill, square]} />
        )}
      </View>
      {displayTitle && (
        <AppText
          text={badge.title}
          textAlign="center"
          numberOfLines={2}
          fontSize={FONT_SIZE.S}
          weight={WEIGHT.SemiBold}
          color={titleTextColor ?? (isEarned ? Primary.White : Grays.OriginalGray)}
          style={styles.title}
        />
      )}
    </Touchable>
  );
}

/** Shows its picture from the bottom up to a height. */
function RisingFill({ height, children }: { height: number; children: React.ReactNode }) {
  const [risen] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const movement = Animated.timing(risen, {
      toValue: height,
      duration: 1500,
      useNativeDriver: false,
    });
    movement.start();
    return () => movement.stop();
  }, [risen, height]);
  return <Animated.View style={[styles.fill, { height: risen }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  picture: { backgroundColor: 'transparent' },
  unseen: { opacity: 0 },
  fill: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    overflow: 'hidden',
    justifyContent: 'flex-end',
  },
  title: { marginTop: 6, marginHorizontal: 2 },
});
