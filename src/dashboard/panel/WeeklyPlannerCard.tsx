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
  /** In the order of their ticks. */
  guideWorkouts: UserWorkout[];
  isWorkoutOnDay: Partial<Record<WeekDays, true>>;
  /** As 2025-03-01. */
  today: string;
};

/** So many ticks find room beside the title. */
const FEW = 4;

export const WeeklyPlannerCard = ({
  userWeekStartDay,
  guideWorkouts,
  isWorkoutOnDay,
  today,
}: WeeklyPlannerCardProps) => {
  const areBeside = guideWorkouts.length > 0 && guideWorkouts.length <= FEW;
  return (
    <View style={styles.card}>
      <BlueBand style={styles.band} />
      <View style={[styles.head, !areBeside && styles.stacked]}>
        <View style={[styles.ticks, areBeside && styles.beside]}>
          {guideWorkouts.map(({ id, completed }) => (
            <CompletionTickAnimation
              key={id}
              completed={completed}
              width={areBeside ? '22%' : undefined}
            />
          ))}
        </View>
        <View style={styles.title}>
          <AppText
            text={DashboardText.WEEKLY_PLANNER}
            fontSize={FONT_SIZE.S}
            weight={WEIGHT.SemiBold}
            letterSpacing={LETTER_SPACING.Low}
          />
          <SvgIcons type={ICON_TYPE.ArrowRight} size={ICON_SIZE.S} fill={PrimaryColour.Midnight} />
        </View>
      </View>
      <WeeklyPlannerMilestone
        userWeekStartDay={userWeekStartDay}
        isWorkoutOnDay={isWorkoutOnDay}
        today={today}
        style={styles.days}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: 16, backgroundColor: PrimaryColour.White, ...Styles.shadowBlackDark },
  band: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 41,
    marginTop: SPACING.Xxs,
    marginHorizontal: SPACING.Xs,
  },
  stacked: { flexDirection: 'column-reverse', alignItems: 'stretch', gap: SPACING.Xxs },
  ticks: { flexDirection: 'row' },
  beside: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  days: { marginTop: SPACING.Xxs, marginBottom: SPACING.Xs, marginHorizontal: SPACING.Xs },
});
