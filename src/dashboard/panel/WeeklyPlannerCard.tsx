import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlueBand } from '@/components/small/BlueBand';
import type { WeekDays } from '@/constants/enums';
import { DashboardText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { AppText, FONT_SIZE, LETTER_SPACING, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { evenRowLength } from '@/helpers/lists';
import type { UserWorkout } from '@/workout/types';
import { CompletionTickAnimation, TICK_GAP } from './CompletionTickAnimation';
import { WeeklyPlannerMilestone } from './WeeklyPlannerMilestone';

type WeeklyPlannerCardProps = {
  userWeekStartDay: number | undefined;
  /** In the order of their ticks. Missing, as the next, until the week is there. */
  guideWorkouts: UserWorkout[] | undefined;
  isWorkoutOnDay: Partial<Record<WeekDays, true>> | undefined;
  /** As 2025-03-01. */
  today: string;
};

export const WeeklyPlannerCard = ({
  userWeekStartDay,
  guideWorkouts = [],
  isWorkoutOnDay,
  today,
}: WeeklyPlannerCardProps) => (
  <View style={styles.card}>
    <BlueBand style={styles.band} />
    <View style={styles.head}>
      <Ticks workouts={guideWorkouts} />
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

const FEW = 4;
const SMALL = 18;

/** More than a few are small, and take lines of the same length beside the title where one is too short. */
function Ticks({ workouts }: { workouts: UserWorkout[] }) {
  const [room, setRoom] = useState(0);
  const isMany = workouts.length > FEW;
  const inLine = evenRowLength(workouts.length, Math.floor(room / (SMALL + TICK_GAP)));
  return (
    <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)} style={styles.ticks}>
      <View style={[styles.lines, isMany && { width: inLine * (SMALL + TICK_GAP) }]}>
        {workouts.map(({ id, completed }) => (
          <CompletionTickAnimation key={id} completed={completed} width={isMany ? SMALL : 34} />
        ))}
      </View>
    </View>
  );
}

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
  ticks: { flex: 1 },
  lines: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  days: { marginTop: SPACING.Xxs, marginBottom: SPACING.Xs, marginHorizontal: SPACING.Xs },
});
