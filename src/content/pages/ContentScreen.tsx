import { StyleSheet } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { SPACING } from '@/design/theme';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { required } from '@/shell/screen/required';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { fetchWorkoutTabV2ContentScreen } from '../api/fetchWorkoutTabV2ContentScreen';
import { SectionsContent } from '../sections/SectionsContent';

export type ContentScreenParams = { pageId: string; title?: string; fromSearchScreen?: boolean };

/** The sections of a page that editors compose. */
export function ContentScreen({ navigation, route }: ScreenProps<'ContentScreen'>) {
  const { pageId, title, fromSearchScreen } = route.params;
  const {
    data: page,
    failure,
    reload,
  } = useFetched(required(fetchWorkoutTabV2ContentScreen), pageId);

  const frame = { navigation, title: title || page?.name || undefined };
  if (!page) return <UnloadedScreen {...frame} failure={failure} reload={reload} />;
  return (
    <Screen {...frame} scroll style={styles.page}>
      <SectionsContent
        sections={page.sections}
        navigation={navigation}
        fromSearchScreen={fromSearchScreen}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: SPACING.Xs } });
