import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFetched } from '@/components/hooks/useFetched';
import { DashboardText } from '@/constants/texts';
import { styleVariables } from '@/design/styles';
import { H3 } from '@/design/text';
import { GraysColour, PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { useRemoteAppSettings } from '@/shell/contexts/RemoteAppSettingsContext';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { required } from '@/shell/screen/required';
import { Screen } from '@/shell/screen/Screen';
import { useFootRoom } from '@/shell/screen/TabBarRoom';
import { AchievementBadge, REWARD_BADGE_SIZE } from './AchievementBadge';
import type { Badge } from './Badge';
import { withKeptPictures } from './badgePictures';
import { getBadgeCategories } from './badges';
import { UnloadedBadges } from './UnloadedBadges';
import { useHighlights } from './useHighlights';

/** The badges that she has just earned. */
export type AchievementsParams = { highlights?: string[] } | undefined;

/** What she collects while the page is open is loaded and highlighted as in a new one. */
export const Achievements = (props: ScreenProps<'Achievements'>) => (
  <AchievementsScreen key={String(props.route.params?.highlights)} {...props} />
);

/** All badges, in their categories. */
export function AchievementsScreen({ navigation, route }: ScreenProps<'Achievements'>) {
  const { data: categories, failure, reload } = useFetched(fetchCategories);
  const { isHighlighting, tint, list, placed } = useHighlights(
    route.params?.highlights ?? [],
    categories,
  );
  const ground = useRemoteAppSettings()?.rewards?.screenBgColorCode ?? SecondaryColour.NightDark;
  const { top } = useSafeAreaInsets();
  const paddingBottom = useFootRoom();

  return (
    <Screen
      navigation={navigation}
      testID="achievementsScreen"
      background={ground}
      signs="light-content"
      underBar
      bar={
        <NavBar
          navigation={navigation}
          navTitle={DashboardText.ACHIEVEMENTS}
          color={PrimaryColour.White}
          transparent={isHighlighting}
          backgroundColor={isHighlighting ? undefined : ground}
          canGoBack
          circleBack
          hideBackText
        />
      }
    >
      {isHighlighting && (
        <Animated.View
          testID="achievementsTint"
          style={[StyleSheet.absoluteFill, styles.tint, { opacity: tint }]}
        />
      )}
      <View style={[styles.page, { paddingTop: top + styleVariables.baseNavHeight }]}>
        {categories ? (
          <ScrollView
            ref={list}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{ paddingBottom }}
          >
            {categories.map(({ id, name, badges }) => (
              <View
                key={id}
                onLayout={({ nativeEvent }) => placed(id, nativeEvent.layout.y)}
                style={styles.category}
              >
                <H3
                  text={name}
                  color={PrimaryColour.White}
                  style={isHighlighting && styles.inBackground}
                />
                <View style={styles.grid}>
                  {badges.map((badge) => (
                    <AchievementBadge
                      // Drawn anew when the highlights end, so that it shows its picture.
                      key={`${badge.id}${isHighlighting}`}
                      navigation={navigation}
                      badge={badge}
                      {...looksWhile(isHighlighting, route.params?.highlights, badge)}
                    />
                  ))}
                  {badges.length % 3 === 2 && <AchievementBadgePlaceholder />}
                </View>
              </View>
            ))}
          </ScrollView>
        ) : (
          <UnloadedBadges failure={failure} reload={reload} goBack={navigation.goBack} />
        )}
      </View>
    </Screen>
  );
}

/** Takes the third place of a row, so that two badges keep theirs. */
export const AchievementBadgePlaceholder = () => <View style={{ width: REWARD_BADGE_SIZE }} />;

function looksWhile(isHighlighting: boolean, highlights: string[] = [], { id }: Badge) {
  if (!isHighlighting) return {};
  return highlights.includes(id) ? { displayAchievement: true } : { opacity: 0.3 };
}

const fetchCategories = required(async () => {
  const categories = (await getBadgeCategories())?.filter(({ badges }) => badges.length > 0);
  return categories?.length ? withKeptPictures(categories) : null;
});

const styles = StyleSheet.create({
  tint: { backgroundColor: GraysColour.OriginalGray },
  page: { flex: 1 },
  category: {
    gap: SPACING.Xs,
    paddingHorizontal: 15,
    paddingTop: SPACING.Xs,
    marginBottom: SPACING.S,
  },
  inBackground: { opacity: 0.3 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: SPACING.S,
  },
});
