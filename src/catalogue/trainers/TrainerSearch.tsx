import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, FlatList, Platform, StyleSheet, type TextInput } from 'react-native';
import { ListFoot } from '@/components/lists/ListFoot';
import { useDebouncedSearch } from '@/components/lists/useDebouncedSearch';
import { usePagedList } from '@/components/lists/usePagedList';
import { RaisedTextInput } from '@/components/older/inputs/RaisedTextInput';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { WorkoutListItemSubtextFormat } from '@/constants/enums';
import { Errors, ExploreWorkoutsText } from '@/constants/texts';
import { ICON_SIZE, ICON_TYPE, SvgIcons } from '@/design/icons';
import { H4 } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { fetchPage } from '@/services/api/fetchPage';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import { getWorkoutsForSearchText } from '@/workout/api/workoutLists';
import type { Workout } from '@/workout/types';
import { WorkoutListItem } from '../groups/WorkoutListItem';

type TrainerSearchProps = {
  trainerId: number;
  trainerName: string;
  /** What she has found is still there when she opens it again. */
  isOpen: boolean;
  onOpenWorkout: (workout: Workout) => void;
};

/** In milliseconds. */
const PAUSE = 700;

/** A page of her workouts that match. */
async function findWorkouts(text: string, trainerId: number, trainer: string, next?: string) {
  if (!text) return [null, { data: { results: [] as Workout[] } }] as const;
  if (next) return fetchPage<Workout>(next);
  TrackingServices.Mparticle.logContentSearchedEvent({
    search_text: text,
    search_location: 'TrainerOverviewScreen',
    trainer,
  });
  return getWorkoutsForSearchText(text, trainerId).then(
    (response) => [null, response] as const,
    (error: Error) => [error, null] as const,
  );
}

/** A search among the workouts of a trainer. It covers her page. */
export function TrainerSearch({
  trainerId,
  trainerName,
  isOpen,
  onOpenWorkout,
}: TrainerSearchProps) {
  const [text, setText] = useState('');
  const [searched, setSearched] = useState('');
  const found = usePagedList(findWorkouts, searched, trainerId, trainerName);
  const { items, isLoading, failure, reload, listProps } = found;
  const { search, cancel } = useDebouncedSearch((typed: string) => {
    // She has come back to a text that failed.
    if (typed === searched && failure) reload();
    setSearched(typed);
  }, PAUSE);
  const openness = useOpenness(isOpen);
  const field = useRef<TextInput>(null);
  useEffect(() => {
    if (isOpen) field.current?.focus();
    else field.current?.blur();
  }, [isOpen]);

  const type = (typed: string) => {
    setText(typed);
    if (typed) search(typed);
    else cancel();
  };
  const clear = () => {
    cancel();
    setText('');
    setSearched('');
  };

  return (
    <Animated.View
      aria-hidden={!isOpen}
      style={[
        styles.panel,
        !isOpen && styles.closed,
        {
          opacity: openness,
          transform: [
            { translateX: openness.interpolate({ inputRange: [0, 1], outputRange: [60, 0] }) },
          ],
        },
      ]}
    >
      <RaisedTextInput
        innerRef={field}
        placeholder={ExploreWorkoutsText.SEARCH_INPUT_PLACEHOLDER}
        icon={<SvgIcons type={ICON_TYPE.Search} size={ICON_SIZE.S} />}
        returnKeyType="done"
        value={text}
        onChangeText={type}
        onClearText={clear}
        loading={isLoading && !items}
        containerStyle={styles.field}
      />
      {failure && !items ? (
        <LoadingErrorPanel errorMsg={Errors.GENERIC} onReload={reload} />
      ) : (
        <FlatList
          data={items}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <WorkoutListItem
              workout={item}
              onPress={onOpenWorkout}
              subtitleFormat={WorkoutListItemSubtextFormat.CATEGORY_AND_DIFFICULTY}
            />
          )}
          keyboardShouldPersistTaps="handled"
          ListHeaderComponent={
            searched && items && !items.length ? (
              <H4 text={Errors.SEARCH_WORKOUTS_EMPTY} textAlign="center" />
            ) : null
          }
          ListFooterComponent={items?.length ? <ListFoot {...found} /> : null}
          contentContainerStyle={styles.list}
          {...listProps}
        />
      )}
    </Animated.View>
  );
}

/** Rises to 1 each time the search opens. */
function useOpenness(isOpen: boolean) {
  const [openness] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isOpen) return openness.setValue(0);
    const movement = Animated.timing(openness, {
      toValue: 1,
      duration: 150,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    movement.start();
    return () => movement.stop();
  }, [isOpen, openness]);
  return openness;
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, backgroundColor: PrimaryColour.White },
  closed: { display: 'none' },
  field: { margin: SPACING.S },
  list: { paddingHorizontal: SPACING.Xxs, paddingBottom: SPACING.L },
});
