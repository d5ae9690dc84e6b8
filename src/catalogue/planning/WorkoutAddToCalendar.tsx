/*
 * Plans a workout on days picked in a month calendar. Chosen days and days already planned are
 * merged into one set of marks, which feeds both the calendar and the list of wishes to be saved.
 * A challenge works differently: one press selects a run of days, and it is saved by its first day
 * together with the workouts of each day. After a successful save the planner takes the place of
 * this page, while a failure leaves the choice as it was.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MonthCalendar } from '@/components/pickers/MonthCalendar';
import { ListItem } from '@/components/rows/ListItem';
import { CalendarDayActive, Milestone } from '@/components/small/dayCells';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { NavigationScreens } from '@/constants/routes';
import { Errors } from '@/constants/texts';
import { WorkoutPlanningText } from '@/constants/texts/workoutPlanningText';
import { ButtonLabel } from '@/design/buttons/ButtonLabel';
import { ButtonRoundPrimary } from '@/design/legacy';
import { PrimaryColour, SPACING } from '@/design/theme';
import { present } from '@/helpers/lists';
import { getTrainerFullName } from '@/helpers/trainers';
import { dayFacts } from '@/planner/api/plannerEvents';
import { useToday } from '@/planner/useToday';
import { alert } from '@/platform/alert';
import { mediumHapticFeedback } from '@/platform/haptics';
import { Analytics } from '@/services/analytics/Analytics';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { assignMultiDayChallenge, updateUserWorkoutsPlan } from '@/workout/api/plannedWorkouts';
import { processMarkedDatesForWorkout } from '@/workout/rules/planner';
import type { Workout } from '@/workout/types';
import { marksOf, monthOf, pressDay } from './dayChoice';
import { usePlannedDays } from './usePlannedDays';

export type WorkoutAddToCalendarParams = {
  workoutId: number;
  workoutName?: string;
  workoutImage?: string | null;
  /** The type of the workout. */
  workoutColor?: string | null;
  /**
   * Its children supply the workouts for the days of a challenge, its trainer only the name for
   * tracking.
   */
  workout?: Partial<Workout>;
  /** Anything but nothing: it takes several days, which follow one another. */
  multiDayChallenge?: unknown;
  /**
   * How many days one press selects for a challenge, 1 if absent. Without a challenge it isn't
   * used.
   */
  totalMultiDayWorkouts?: number;
  isLiveWorkout?: boolean;
};

/** Puts a workout into her planner, on the days that she chooses. */
export function WorkoutAddToCalendar({
  navigation,
  route: { params },
}: ScreenProps<'WorkoutAddToCalendar'>) {
  const { workoutId, workoutName, workoutImage, workoutColor } = params;
  const { multiDayChallenge, totalMultiDayWorkouts = 1 } = params;
  // Decides how days are pressed, which months are loaded and which request saves them.
  const isChallenge = !!multiDayChallenge;
  const today = useToday();
  const [month, setMonth] = useState(monthOf(today));
  // Days as texts, in the order of pressing. The check below sets state during rendering, which
  // React allows for a component's own state, and it comes to an end because an empty list has no
  // day before today. Comparing the texts works as they begin with the year and are padded with
  // zeros.
  const [chosen, setChosen] = useState<string[]>([]);
  // The page may have stayed open overnight.
  if (chosen.some((day) => day < today)) setChosen([]);
  const [isSaving, setSaving] = useState(false);
  // A challenge may begin on any day.
  const { planned, failure, reload } = usePlannedDays(
    workoutId,
    isChallenge ? monthOf(today) : month,
  );
  // Without a challenge, the month on display is locked until its planned days are known, so a
  // failed request keeps it locked until a reload succeeds. A challenge passes no month and so
  // never waits for this.
  const marks = marksOf(chosen, planned, isChallenge ? undefined : month);
  // Leaves out days that are planned already, so that only new ones are sent. When nothing is
  // left, the button is disabled.
  const wishes = processMarkedDatesForWorkout(marks, workoutId);

  const save = async () => {
    // For a challenge this is the pressed day, since pressDay puts it first. Otherwise it only
    // tells whether there is anything to save.
    const [firstDay] = chosen;
    if (!firstDay) return;
    setSaving(true);
    // A challenge sends its chosen days even where one is planned already. Single days go out as
    // wishes, without the planned ones.
    const [error] = await (isChallenge
      ? assignMultiDayChallenge(firstDay, workoutId, daysOf(params.workout, chosen))
      : updateUserWorkoutsPlan(wishes));
    // Comes before the check for an error, so that the button is free again for another attempt.
    setSaving(false);
    if (error) return alert(Errors.ERROR, Errors.REQUEST_PROCESS_ERROR);
    mediumHapticFeedback();
    // Only a challenge is tracked here. Its multiDayChallenge may hold any value and is reported
    // only if it is a boolean, since spreading false adds no property.
    if (isChallenge) {
      Analytics.track('Add Workout To Planner', {
        ...dayFacts(firstDay),
        'Workout ID': workoutId,
        'Workout Name': workoutName,
        'Route Origin': 'workout',
        'Trainer Name': getTrainerFullName(params.workout?.trainer),
        'Live Workout': !!params.isLiveWorkout,
        ...(typeof multiDayChallenge === 'boolean' && { 'Full Challenge': multiDayChallenge }),
      });
    }
    // Replacing takes this page off the stack, so going back from the planner doesn't lead to a
    // form that has been saved.
    navigation.replace(NavigationScreens.PLANNER);
  };

  return (
    <Screen
      navigation={navigation}
      title={WorkoutPlanningText.ADD_TO_WORKOUT_PLAN}
      scroll
      foot={
        <View style={styles.foot}>
          <ButtonRoundPrimary
            workoutColor={workoutColor}
            busy={isSaving}
            disabled={wishes.length === 0}
            onPress={save}
            style={styles.button}
          >
            <ButtonLabel text={WorkoutPlanningText.ADD_TO_PLANNER} color={PrimaryColour.Midnight} />
          </ButtonRoundPrimary>
        </View>
      }
    >
      <MonthCalendar
        dayComponent={Day}
        markedDates={marks}
        onDayPress={({ dateString }) =>
          setChosen(pressDay(chosen, dateString, isChallenge ? totalMultiDayWorkouts : undefined))
        }
        onMonthChange={({ dateString }) => setMonth(monthOf(dateString))}
      />
      {failure && <LoadingErrorPanel errorMsg={Errors.GENERIC} onReload={reload} />}
      <ListItem
        itemTitle={workoutName}
        itemImage={workoutImage}
        hideChevron
        style={styles.workout}
      />
    </Screen>
  );
}

/** What a challenge puts on which day, as far as its workouts are known. */
const daysOf = (challenge: Partial<Workout> | undefined, chosen: readonly string[]) =>
  present(challenge?.children).flatMap(({ id }, place) => {
    // Pairs workouts and days by position, after absent children have been dropped. Children 11,
    // 12 and 13 with two chosen days give two entries, and 13 is left out. Days beyond the last
    // child get no entry.
    const date = chosen[place];
    return date ? { date, workout: id } : [];
  });

/**
 * Derived from the calendar's own dayComponent prop, so the cell keeps to whatever the calendar
 * passes.
 */
type DayProps = ComponentProps<ComponentProps<typeof MonthCalendar>['dayComponent']>;

const Day = ({ date, state, marking }: DayProps) => {
  const day = date?.day ?? '';
  // Selected is asked first. A planned day is both selected and locked, and so appears as active
  // and not faded like the other locked days.
  return marking?.selected ? (
    <CalendarDayActive day={day} />
  ) : (
    <View style={(state === 'disabled' || marking?.disableTouchEvent) && styles.locked}>
      <Milestone day={day} state={state === 'today' ? state : ''} />
    </View>
  );
};

const styles = StyleSheet.create({
  locked: { opacity: 0.3 },
  workout: { paddingHorizontal: SPACING.S },
  foot: { padding: SPACING.Xs },
  button: { width: '100%', height: 48, borderRadius: 24 },
});
