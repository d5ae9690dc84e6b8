/*
 * Lets her look for workouts by text and type and add one to the day she came from. The field and
 * the type buttons change at once, while the list follows a second state, which is set only after
 * a pause in her input. Found sections come in pages from findWorkouts and stay visible while the
 * next answer is awaited. Adding leaves the screen first and then sends the workout to the
 * planner.
 */
import { memo, useEffect, useState } from 'react';
import { Keyboard, ScrollView, SectionList, StyleSheet } from 'react-native';
import { ListFoot } from '@/components/lists/ListFoot';
import { useDebouncedSearch } from '@/components/lists/useDebouncedSearch';
import { usePagedList } from '@/components/lists/usePagedList';
import { RaisedTextInput } from '@/components/older/inputs/RaisedTextInput';
import { useLastShown } from '@/components/popups/useLastShown';
import { ListItem } from '@/components/rows/ListItem';
import { HollowTagButton } from '@/components/small/HollowTagButton';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors } from '@/constants/texts';
import { WorkoutPlanningText } from '@/constants/texts/workoutPlanningText';
import { workoutTypeDisplayNames } from '@/constants/workoutTypes';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { styleVariables } from '@/design/styles';
import { AppText, H2 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { em } from '@/helpers/em';
import { getTrainerDisplayName, withNames } from '@/helpers/trainers';
import { addWorkoutToDay } from '@/planner/api/addWorkoutToDay';
import { Analytics } from '@/services/analytics/Analytics';
import { handOver } from '@/shell/navigation/handOver';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch } from '@/store/hooks';
import { getCallbackToGoToWorkoutOverview } from '@/workout/openWorkout';
import type { Workout } from '@/workout/types';
import { findWorkouts, SEARCHED_TYPES, type SearchedType } from './findWorkouts';

/** In milliseconds. */
const PAUSE = 800;

/** Finds a workout for a day of her planner. */
export function SearchWorkouts({ navigation, route }: ScreenProps<'SearchWorkouts'>) {
  // Both come from the screen that opened this one. The ids are those that can't be added to this
  // day, and they disable the button in the row as well as the one on the workout's own page.
  const { date, disabledWorkoutIds } = route.params;
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const [type, setType] = useState<SearchedType | null>(null);
  // What the list is loaded for, as opposed to what the controls display. It starts without text
  // and type, so the first request already browses by type.
  const [asked, ask] = useState<{ text: string; type: SearchedType | null }>({ text, type });
  const { search } = useDebouncedSearch(ask, PAUSE);
  // findWorkouts takes the asked pair and then the place of the page. While she browses, place 0
  // names 1 as next, and place 5, the last of six types, names null. With a text or a type there
  // is a single page.
  const found = usePagedList(findWorkouts, asked.text, asked.type);
  const { items, isLoading, isComplete, failure, reload, listProps } = found;
  // Until there is an answer, what was found before stays.
  const last = useLastShown(items);
  // New items win. Without them a failure gives undefined, which brings up the error panel in
  // place of old results that no longer fit the search. Otherwise the last sections bridge the
  // wait.
  const sections = items ?? (failure ? undefined : last);
  // The empty dependency list ties this to the opening of the screen, not to each search.
  useEffect(() => Analytics.track('Search Workouts Active', {}, false, true, false), []);

  // Text and type travel together, so a change of one during the pause doesn't lose the other.
  const changeText = (changed: string) => {
    setText(changed);
    search({ text: changed, type });
  };
  const pressType = (pressed: SearchedType) => {
    // Pressing the selected type again clears it. With "Cardio" selected, a second press on it
    // gives null, and without text she is back to browsing.
    const chosen = pressed === type ? null : pressed;
    setType(chosen);
    // Takes chosen because type keeps its old value until the next render.
    search({ text, type: chosen });
  };
  const add = (workout: Workout) => {
    // The second of two presses.
    if (!navigation.isFocused()) return;
    // Going back first takes the focus from this screen, and that is what makes the check above
    // stop a second press from adding the workout twice.
    navigation.goBack();
    dispatch(addWorkoutToDay(date, workout));
  };
  const open = (workout: Workout) =>
    getCallbackToGoToWorkoutOverview(navigation, {
      onAddToPlanner: handOver(add),
      addToPlannerDisabled: disabledWorkoutIds.includes(workout.id),
    })(workout);

  // Loading is displayed in one place at a time: in the field while there are sections, else in
  // the panel. The text for an empty result waits until the list is complete, because while
  // browsing one type may bring nothing and a later one something.
  return (
    <Screen navigation={navigation} title={WorkoutPlanningText.SEARCH_WORKOUTS}>
      <RaisedTextInput
        testID="searchWorkoutsInput"
        placeholder={WorkoutPlanningText.SEARCH_WORKOUTS}
        icon={<SvgIcons type={ICON_TYPE.Search} size={ICON_SIZE.S} />}
        returnKeyType="done"
        onSubmitEditing={Keyboard.dismiss}
        value={text}
        onChangeText={changeText}
        onClearText={() => changeText('')}
        loading={isLoading && !!sections}
        containerStyle={styles.field}
      />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.types}
        contentContainerStyle={styles.typeRow}
      >
        {SEARCHED_TYPES.map((one) => (
          <HollowTagButton
            key={one}
            tagText={workoutTypeDisplayNames[one]}
            selected={one === type}
            onPress={() => pressType(one)}
          />
        ))}
      </ScrollView>
      {sections ? (
        <SectionList
          testID="foundWorkouts"
          sections={sections}
          keyExtractor={({ id }) => String(id)}
          renderSectionHeader={({ section }) => <H2 text={section.title} style={styles.heading} />}
          renderItem={({ item }) => (
            <FoundWorkout
              workout={item}
              isPlanned={disabledWorkoutIds.includes(item.id)}
              onPress={open}
              onAdd={add}
            />
          )}
          ListFooterComponent={
            isComplete && !sections.length ? (
              <AppText
                text={Errors.SEARCH_WORKOUTS_EMPTY}
                textAlign="center"
                style={styles.nothing}
              />
            ) : (
              items && <ListFoot {...found} />
            )
          }
          keyboardShouldPersistTaps="handled"
          initialNumToRender={10}
          maxToRenderPerBatch={10}
          contentContainerStyle={styles.list}
          {...listProps}
        />
      ) : (
        <LoadingErrorPanel loading={isLoading} errorMsg={Errors.GENERIC} onReload={reload} />
      )}
    </Screen>
  );
}

type FoundWorkoutProps = {
  workout: Workout;
  /**
   * Disables only the add button. The row can still be pressed to look at the workout.
   */
  isPlanned: boolean;
  onPress: (workout: Workout) => void;
  onAdd: (workout: Workout) => void;
};

const FoundWorkout = memo(function FoundWorkout({
  workout,
  isPlanned,
  onPress,
  onAdd,
}: FoundWorkoutProps) {
  return (
    <ListItem
      hideImage
      itemTitle={workout.name}
      subLabel={withNames(getTrainerDisplayName(workout.trainer))}
      isNew={workout.is_new}
      hideChevron
      onPress={() => onPress(workout)}
      showAddButton
      addButtonDisabled={isPlanned}
      onAdd={() => onAdd(workout)}
    />
  );
});

/**
 * The ScrollView of the types must neither grow nor shrink, or it would share the height with the
 * list below it. The list's side padding is reduced by paddingBase because the headings add that
 * much again, which brings their text to SPACING.S, in line with the field.
 */
const styles = StyleSheet.create({
  field: { marginHorizontal: SPACING.S, marginVertical: SPACING.Xxxs },
  types: { flexGrow: 0, flexShrink: 0 },
  typeRow: { minHeight: em(2), paddingHorizontal: SPACING.S, paddingVertical: SPACING.Xxxxs },
  list: { paddingHorizontal: SPACING.S - styleVariables.paddingBase },
  nothing: { padding: SPACING.M },
  // As the rows.
  heading: {
    paddingHorizontal: styleVariables.paddingBase,
    paddingVertical: SPACING.Xxxs,
    backgroundColor: PrimaryColour.White,
  },
});
