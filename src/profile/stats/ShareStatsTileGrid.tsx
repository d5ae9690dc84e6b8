/*
 * Lays out four tiles for one interval: workouts, weeks into her program, stars and achievements.
 * The three lists of counts are handed in and read at one common position, while her program, its
 * week and the day she joined come from hooks. Workouts and stars share one subtitle that names
 * the interval. The program tile has three forms: the week reached, an empty count while her
 * program is undefined, and a zero with an offer to choose one.
 */
import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { STATS_INTERVAL } from '@/constants/enums';
import { StatsScreenText } from '@/constants/texts';
import { ICON_TYPE } from '@/design/icons';
import { PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { formatLabel } from '@/helpers/formatLabel';
import { useCurrentGuideWeek } from '@/programs/state/useCurrentGuideWeek';
import { useUserGuide } from '@/programs/state/useUserGuide';
import { useProfileData } from '@/services/profile/useProfileData';
import { ShareStatsTile } from './ShareStatsTile';
import { type Counts, INTERVALS } from './useStats';

export type ShareStatsTileGridProps = {
  timeInterval: STATS_INTERVAL;
  workoutsComplete: Counts;
  starsEarned: Counts;
  rewardsEarned: Counts;
  chooseProgram: () => void;
  /**
   * Handed to the achievements tile as it is; when left out, that tile gets an undefined `click`.
   */
  goToAchievements?: () => void;
};

/** What she has reached in an interval, and how far she is in her program. */
export function ShareStatsTileGrid({
  timeInterval,
  workoutsComplete,
  starsEarned,
  rewardsEarned,
  chooseProgram,
  goToAchievements,
}: ShareStatsTileGridProps) {
  const userGuide = useUserGuide();
  const program = userGuide?.guide;
  const week = useCurrentGuideWeek();
  const { date_joined } = useProfileData();
  // Each list of counts follows the order of INTERVALS, so one index serves all three. A position
  // without an entry gives undefined, which the tiles below turn into an empty text.
  const place = INTERVALS.indexOf(timeInterval);
  const subtitle = intervalText(timeInterval, Date.now(), date_joined);
  const { ActiveBlue, FireOrange } = PrimaryColour;
  const { Turquoise, Orange } = SecondaryColour;

  return (
    <View style={styles.grid}>
      <ShareStatsTile
        count={workoutsComplete[place] ?? ''}
        title={StatsScreenText.WORKOUTS_COMPLETE}
        subtitle={subtitle}
        color={ActiveBlue}
      />
      {program && week ? (
        <ShareStatsTile
          count={week}
          title={StatsScreenText.WEEKS_INTO}
          subtitle={program.name}
          color={Turquoise}
        />
      ) : (
        <ShareStatsTile
          title={StatsScreenText.WEEKS_INTO_A_PROGRAM}
          color={Turquoise}
          {...(userGuide === undefined
            ? { count: '' }
            : {
                count: 0,
                subtitle: StatsScreenText.JOIN_ONE,
                subtitleSuffixIcon: ICON_TYPE.ArrowRight,
                click: chooseProgram,
              })}
        />
      )}
      <ShareStatsTile
        count={starsEarned[place] ?? ''}
        title={StatsScreenText.STARS_EARNED}
        subtitle={subtitle}
        icon={ICON_TYPE.Star}
        color={Orange}
      />
      <ShareStatsTile
        count={rewardsEarned[place] ?? ''}
        title={StatsScreenText.ACHIEVEMENTS_EARNED}
        icon={ICON_TYPE.Trophy}
        color={FireOrange}
        click={goToAchievements}
      />
    </View>
  );
}

/** What the numbers are about. `joined` begins with the year in which she came. */
function intervalText(interval: STATS_INTERVAL, now: number, joined?: string | null) {
  switch (interval) {
    case STATS_INTERVAL.Week:
      return StatsScreenText.THIS_WEEK;
    case STATS_INTERVAL.Month:
      // For 10 March 2030 this gives March, and the case below gives 2030, both by the local time
      // of the phone.
      return format(now, 'MMMM');
    case STATS_INTERVAL.Year:
      return format(now, 'yyyy');
    case STATS_INTERVAL.All:
      // A joining date of 2023-05-17 gives 2023, the part before the first hyphen. Without a date
      // the words `you joined` take its place.
      return formatLabel(StatsScreenText.SINCE, joined?.split('-')[0] || 'you joined');
  }
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: SPACING.Xxxs,
  },
});
