import { FlatList, StyleSheet } from 'react-native';
import type { Fetched } from '@/components/hooks/useFetched';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors, WeightTrackerText } from '@/constants/texts';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchMoreHistoryRequest } from '../api/exerciseHistory';
import { newestFirst } from './newestFirst';
import { WeightTrackerListItemHistory } from './WeightTrackerListItemHistory';

type ExerciseHistoryListProps = {
  exerciseId: number;
  /** What became of the first page. */
  loading: Pick<Fetched<unknown>, 'isLoading' | 'failure' | 'reload'>;
};

/** What she did of an exercise in earlier workouts. */
export function ExerciseHistoryList({ exerciseId, loading }: ExerciseHistoryListProps) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(({ exercises }) => exercises.history.data[exerciseId]);
  const isFetching = useAppSelector(({ exercises }) => exercises.history.fetching);
  if (loading.isLoading) return <LoadingSpinner style={styles.loading} />;
  if (loading.failure && !stored) {
    return <LoadingErrorPanel errorMsg={Errors.GENERIC} onReload={loading.reload} />;
  }

  const loadMore = () => {
    if (!isFetching && stored?.next) dispatch(fetchMoreHistoryRequest(exerciseId)).catch(() => {});
  };
  return (
    <FlatList
      data={newestFirst(stored?.history)}
      keyExtractor={({ id }, index) => `${exerciseId}_${id}_${index}`}
      renderItem={({ item }) => <WeightTrackerListItemHistory data={item} />}
      onEndReached={loadMore}
      onEndReachedThreshold={0.1}
      ListEmptyComponent={
        <AppText
          text={WeightTrackerText.NO_ENTRIES}
          textAlign="center"
          color={GraysColour.OriginalGray}
          style={styles.empty}
        />
      }
      ListFooterComponent={isFetching ? <LoadingSpinner /> : null}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, padding: SPACING.Xs },
  empty: { marginTop: SPACING.L },
  loading: { marginTop: SPACING.L },
});
