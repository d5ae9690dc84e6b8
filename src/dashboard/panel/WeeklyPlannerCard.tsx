import { StyleSheet, View } from 'react-native';
import { BlueBand } from '@/components/small/BlueBand';
import type { WeekDays } from '@/constants/enums';
import { DashboardText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, LETTER_SPACING, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import type { UserWorkout } from '@/workout/types';
import { CompletionTickAnimation } from './CompletionTickAnimation';
import { WeeklyPlannerMilestone } from './WeeklyPlannerMilestone';

type WeeklyPlannerCardProps = {
  userWeekStartDay: number | undefined;
  /** In the order of their ticks. Missing, as the next, until the week is there. */
  guideWorkouts: UserWorkout[] | undefined;
  isWorkoutOnDay: Partial<Record<WeekDays, true>> | undefined;
  /** As 2025-03-01. */
  today: string;
};

/** More ticks are small, and take two lines beside the title where one is too short. */
const FEW = 4;

export const WeeklyPlannerCard = ({
  userWeekStartDay,
  guideWorkouts = [],
  isWorkoutOnDay,
  today,
}: WeeklyPlannerCardProps) => (
  <View style={styles.card}>
    <BlueBand style={styles.band} />
    <View style={styles.head}>
      <View style={[styles.ticks, guideWorkouts.length > FEW && styles.many]}>
        {guideWorkouts.map(({ id, completed }) => (
          <CompletionTickAnimation
            key={id}
            completed={completed}
            width={guideWorkouts.length > FEW ? 18 : 34}
          />
        ))}
      </View>
      <AppText
        text={DashboardText.WEEKLY_PLANNER}
        fontSize={FONT_SIZE.S}
        weight={WEIGHT.SemiBold}
        letterSpacing={LETTER_SPACING.Low}
      />
      <SvgIcons type={ICON_TYPE.ArrowRight} size={ICON_SIZE.S} fill={PrimaryColour.Midnight} />
    </View>
    <WeeklyPlannerMilestone
      userWeekStartDay={userWeekStartDay}
      isWorkoutOnDay={isWorkoutOnDay}
      today={today}
      style={styles.days}
    />
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: 16, backgroundColor: PrimaryColour.White, ...Styles.shadowBlackDark },
  band: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 41,
    marginTop: SPACING.Xxs,
    marginHorizontal: SPACING.Xs,
  },
  ticks: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  many: { flexWrap: 'wrap' },
  days: { marginTop: SPACING.Xxs, marginBottom: SPACING.Xs, marginHorizontal: SPACING.Xs },
});
