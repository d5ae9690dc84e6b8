/*
 * Shows the classes that `classesOf` picks from the store for the route's parameters, split into
 * tabs by length. Opening the screen also dispatches a fetch of the live workouts, and the
 * selection is worked out anew on each render, so fresh classes appear once the store has them.
 * What the store already holds can be shown before that fetch ends, or even if it fails. Pressing
 * a card leads to `OnDemandOverview`, which receives the class as it was listed here.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { ExploreWorkoutsText, ImmutableText } from '@/constants/texts';
import { workoutTypeDisplayNames } from '@/constants/workoutTypes';
import { Tabs } from '@/design/legacy';
import { pallette } from '@/design/styles';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { dedupe, present } from '@/helpers/lists';
import { useTrainers } from '@/programs/state/useTrainers';
import { Analytics, type EventProps } from '@/services/analytics/Analytics';
import { analyticsProps } from '@/services/analytics/events';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changeFavourite } from '@/workout/api/changeFavourite';
import { getLiveWorkouts } from '@/workout/api/liveWorkouts';
import { getToggleFavouriteHelper } from '@/workout/rules/getToggleFavouriteHelper';
import { useFavouriteWorkouts } from '@/workout/state/useFavouriteWorkouts';
import type { LiveWorkout, Workout } from '@/workout/types';
import { type ClassesOf, classesOf } from './classesOf';
import { OnDemandWorkoutCard } from './OnDemandWorkoutCard';

export type OnDemandCategoryParams = ClassesOf & {
  /** For analytics, also of the class that is opened. */
  trackingData?: EventProps;
};

const { OTHER_WORKOUT } = workoutTypeDisplayNames;
/** Comes after all lengths. */
const UNKNOWN = Number.POSITIVE_INFINITY;
/**
 * Uses `||` rather than `??`, so a length of 0 counts as unknown, just like null or a missing one.
 */
const lengthOf = ({ workout_duration_minutes }: LiveWorkout) => workout_duration_minutes || UNKNOWN;

/** The classes of a category or of a trainer, by their length. */
export function OnDemandCategory({
  navigation,
  route: { params },
}: ScreenProps<'OnDemandCategory'>) {
  const dispatch = useAppDispatch();
  const all = useAppSelector(({ liveWorkouts }) => liveWorkouts.workouts);
  const { isLoading, failure, reload } = useFetched(() => dispatch(getLiveWorkouts()));
  const subject = classesOf(params, all, useTrainers());
  const { classes, title, texts, facts } = subject;
  const [index, setIndex] = useState(0);

  // An effect event reads the facts of the latest render without making them a dependency, so
  // changed facts alone don't report the opening again.
  const tellOpened = useEffectEvent(() => Analytics.track(subject.opened, facts));
  // The list in the store may be older than what a link leads to.
  const isThere = (all.length > 0 && !!title) || !(isLoading || failure);
  // Without a title there is nothing to show, but that is certain only once the fetch has ended
  // well. Say the store holds 40 classes and none gives a title: the screen waits while loading,
  // offers a reload on failure, and says that there are no classes only after success.
  const isFound = isThere && !!title;
  // Runs when `isFound` turns true, so waiting or an empty result is not reported as an opening.
  // It has to stand above the early returns, since hooks must run in the same order on each
  // render.
  useEffect(() => {
    if (isFound) tellOpened();
  }, [isFound]);
  if (!isThere) return <UnloadedScreen {...{ navigation, failure, reload }} />;
  if (!isFound) {
    return (
      <UnloadedScreen navigation={navigation} failure errorMsg={ExploreWorkoutsText.NO_CLASSES} />
    );
  }

  // Lengths of 30, none, 20 and 30 give the keys "20", "30" and "Infinity", in this order.
  // Infinity sorts last by plain subtraction, and its tab is titled `OTHER_WORKOUT` instead of a
  // number of minutes. `renderScene` finds the classes of a tab by making the same string from
  // `lengthOf`, so both sides must change together.
  const routes = dedupe(classes.map(lengthOf))
    .sort((one, other) => one - other)
    .map((length) => ({
      key: String(length),
      title: length === UNKNOWN ? OTHER_WORKOUT : `${length} ${ImmutableText.MINS}`,
    }));
  // Reports the title of the tab, such as the number with its unit, not the key. A place without a
  // route reports an undefined length instead of throwing.
  const changeTab = (place: number) => {
    const { title: length } = routes[place] ?? {};
    Analytics.track(subject.tabOpened, { ...facts, [analyticsProps.WORKOUT_LENGTH]: length });
    setIndex(place);
  };
  const open = (workout: LiveWorkout) =>
    navigation.navigate('OnDemandOverview', { workout, trackingData: params.trackingData });

  return (
    <Screen navigation={navigation}>
      <View style={styles.heading}>
        <AppText
          accessibilityRole="header"
          text={title}
          fontSize={FONT_SIZE.H3}
          weight={WEIGHT.SemiBold}
          color={PrimaryColour.ActiveBlue}
        />
        {present(texts).map((text) => (
          <AppText key={text} text={text} />
        ))}
      </View>
      {routes.length > 0 && (
        <Tabs
          navigationState={{ index, routes }}
          onIndexChange={changeTab}
          activeColor={pallette.brandNavy}
          inactiveColor={pallette.brandNavyOpacityMedium}
          lazy
          renderScene={({ key }) => (
            <ClassList
              classes={classes.filter((one) => String(lengthOf(one)) === key)}
              open={open}
            />
          )}
        />
      )}
    </Screen>
  );
}

type ClassListProps = { classes: LiveWorkout[]; open: (workout: LiveWorkout) => void };

/**
 * The classes of one tab. Each list reads the favourites itself, so a changed heart needs nothing
 * from the screen above.
 */
function ClassList({ classes, open }: ClassListProps) {
  const dispatch = useAppDispatch();
  const favourites = useFavouriteWorkouts();
  // Takes the wanted state first, so that one function yields both handlers that the helper below
  // asks for: `change(true)` adds and `change(false)` removes.
  const change = (isWanted: boolean) => (favourite: { workout: Workout }) => {
    dispatch(changeFavourite(favourite.workout, isWanted));
  };
  const toggleFavourite = getToggleFavouriteHelper(favourites, change(true), change(false), {
    [analyticsProps.LIVE_WORKOUT]: true,
  });
  return (
    <FlatList
      data={classes}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <OnDemandWorkoutCard
          workout={item}
          onPress={open}
          isFavourite={favourites.includes(item.id)}
          toggleFavourite={toggleFavourite}
          fullWidth
        />
      )}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  heading: { gap: 10, paddingHorizontal: SPACING.S, paddingBottom: 10 },
  list: { gap: 10, padding: SPACING.S },
});
