import { StyleSheet, View } from 'react-native';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { SPACING } from '@/design/theme';
import type { usePagedList } from './usePagedList';

type ListFootProps = Pick<ReturnType<typeof usePagedList>, 'failure' | 'isLoading' | 'reload'>;

/** Stands under a list that comes page by page: the next one is on its way, or can be asked for again. */
export const ListFoot = ({ failure, isLoading, reload }: ListFootProps) =>
  (isLoading || failure) && (
    <View style={styles.foot}>
      <LoadingErrorPanel loading={isLoading} onReload={reload} />
    </View>
  );

const styles = StyleSheet.create({ foot: { padding: SPACING.Xs } });
