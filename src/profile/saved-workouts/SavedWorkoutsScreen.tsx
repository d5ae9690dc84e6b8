/*
 * Lists the stored sessions and decides what pressing, deleting and going back do. The rows are
 * judged by the later of two times: the one from useNow and that of the last press that was
 * refused. Opening checks the expiry afresh, sets the navigation colour and goes to the overview
 * with offline set. Deleting dispatches removeOfflineSession, after a question unless the row was
 * drawn as expired.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useHardwareBack } from '@/components/hooks/useHardwareBack';
import { useNow } from '@/components/hooks/useNow';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { FadingTop } from '@/components/overview/FadingTop';
import { ParallaxOverviewList } from '@/components/overview/ParallaxOverviewList';
import { AlertText, ButtonText, OfflineScreenText, WorkoutsText } from '@/constants/texts';
import { AppText, H2, H4 } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { setNavColorTheme } from '@/store/general';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { removeOfflineSession } from '@/workout/state/removeOfflineSession';
import { SavedWorkoutRow } from './SavedWorkoutRow';
import { hasExpired, type SavedWorkout, savedWorkouts } from './savedWorkout';

export type SavedWorkoutsParams =
  | {
      /** The start of the app waits below: nothing else can be used. */
      fromMaintenanceMode?: boolean;
    }
  | undefined;

/** The workouts that she can do without a connection, and those that she has done without one. */
export function SavedWorkoutsScreen({
  navigation,
  route: { params },
}: ScreenProps<'SavedWorkouts'>) {
  const dispatch = useAppDispatch();
  // Mapped outside the selector because savedWorkouts builds a new array on each call; returned
  // from the selector, that would look like a change after every store update.
  const workouts = savedWorkouts(useAppSelector(({ offlineData }) => offlineData.savedSessions));
  const cameAt = useNow();
  // Stays 0 until a press finds a workout expired, so Math.max leaves cameAt in force. With cameAt
  // 1000 and a press at 5000, a workout that ended at 3000 is drawn as usable before the press and
  // as expired after it.
  const [pressedAt, setPressedAt] = useState(0);
  const isMaintenance = !!params?.fromMaintenanceMode;
  // Shared by the header and the hardware back hook, so that both leave the same way. In
  // maintenance mode that is First, not the screen below.
  const goBack = () => (isMaintenance ? navigation.navigate('First') : navigation.goBack());
  useHardwareBack(goBack, isMaintenance);

  const open = (workout: SavedWorkout) => {
    // The list may have been open for long.
    const now = Date.now();
    // Keeping the moment of the press redraws the list, so the row that did not open now says
    // Expired.
    if (hasExpired(workout, now)) return setPressedAt(now);
    const { id, name, workout_colour, workoutName, challenge } = workout;
    dispatch(setNavColorTheme(workout_colour ?? null));
    // The id is turned into a number for this route, while removeOfflineSession gets it as stored.
    navigation.navigate('WorkoutOverview', {
      workout: { id: Number(id), name },
      offline: true,
      workoutGroupName: workoutName,
      challenge,
    });
  };
  const remove = ({ id }: SavedWorkout, isExpired: boolean) => {
    // An expired workout can't be opened any more, so it goes without a question. One that ran out
    // after the row was drawn still gets the question.
    if (isExpired) {
      dispatch(removeOfflineSession(id));
      return;
    }
    alert(AlertText.DELETE_OFFLINE_WORKOUT_HEADER, AlertText.DELETE_OFFLINE_WORKOUT_CONTENT, [
      { text: ButtonText.CANCEL, style: 'cancel' },
      {
        text: ButtonText.OK,
        onPress: () => {
          // Tracked only once she confirms; cancelling sends nothing, nor does removing an expired
          // workout.
          Analytics.track(analyticsEvent.DELETE_SAVED_WORKOUT);
          dispatch(removeOfflineSession(id));
        },
      },
    ]);
  };

  return (
    <Screen navigation={navigation} bar={null} underBar signs="light-content">
      <ParallaxOverviewList
        workout={{ name: ButtonText.OFFLINE_BUTTON }}
        overviewHeaderImage={AlternativeImageType.SAVED_WORKOUTS}
        offline
        hideCalendarIcon
        goBack={goBack}
        listData={workouts}
        keyExtractor={({ key }) => key}
        renderListHeaderComponent={(scrollY) => (
          <FadingTop scrollY={scrollY} style={styles.heading}>
            <View style={styles.title}>
              <H2 text={ButtonText.OFFLINE_BUTTON} />
              <AppText text={`${workouts.length} ${WorkoutsText.WORKOUTS}`} />
            </View>
            <H4 text={OfflineScreenText.OFFLINE_MODE} color={GraysColour.OriginalGray} />
          </FadingTop>
        )}
        renderFlatlistItem={({ item }) => (
          <SavedWorkoutRow
            workout={item}
            now={Math.max(cameAt, pressedAt)}
            onOpen={open}
            onDelete={remove}
          />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs, padding: SPACING.Xs },
  title: { flex: 1 },
});
