import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AchievementBadge } from '@/challenges/rewards/AchievementBadge';
import type { Badge } from '@/challenges/rewards/Badge';
import { getEarnedBadges } from '@/challenges/rewards/badges';
import { useEachVisit } from '@/components/hooks/useEachVisit';
import { GraysColour } from '@/design/theme';
import { useRewardsSystem } from '@/shell/contexts/RewardsContext';
import type { Navigation } from '@/shell/navigation/screenNavigation';

const SHOWN = 3;

/** Her latest badges. Whenever she comes to them, she also gets those that were kept for the home screen. */
export function AchievementsSection({ navigation }: { navigation: Navigation }) {
  const [badges, setBadges] = useState<Badge[]>([]);
  const { checkRewards } = useRewardsSystem();
  useEachVisit(async () => {
    checkRewards?.(true);
    const earned = await getEarnedBadges(SHOWN);
    // The server always has some to show. Without an answer those that are there stay.
    if (earned?.length) setBadges(earned);
  });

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
