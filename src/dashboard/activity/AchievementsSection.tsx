import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AchievementBadge } from '@/challenges/rewards/AchievementBadge';
import type { Badge } from '@/challenges/rewards/Badge';
import { getEarnedBadges } from '@/challenges/rewards/badges';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { useScreenFocus } from '@/components/hooks/useScreenFocus';
import { GraysColour } from '@/design/theme';
import { useRewardsSystem } from '@/shell/contexts/RewardsContext';
import type { Navigation } from '@/shell/navigation/screenNavigation';

const SHOWN = 3;

/** Her latest badges. Whenever she comes to them, she also gets those that were kept for the home screen. */
export function AchievementsSection({ navigation }: { navigation: Navigation }) {
  const [badges, setBadges] = useState<Badge[]>([]);
  const { checkRewards } = useRewardsSystem();
  const isOnline = useIsOnline();
  const isInFront = useScreenFocus();

  const load = useEffectEvent(async () => {
    checkRewards?.(true);
    setBadges((await getEarnedBadges(SHOWN)) ?? []);
  });
  useEffect(() => {
    if (isOnline && isInFront) load();
  }, [isOnline, isInFront]);

  return (
    <View style={styles.row}>
      {badges.slice(0, SHOWN).map((badge) => (
        <AchievementBadge
          key={badge.id}
          navigation={navigation}
          badge={badge}
          titleTextColor={GraysColour.OriginalGray}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
