import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Constants } from '@/constants/appConstants';
import { Errors } from '@/constants/texts';
import { SectionsContent } from '@/content/sections/SectionsContent';
import { DashboardSeparator } from '@/dashboard/activity/DashboardSeparator';
import { Styles } from '@/design/styles';
import { SPACING } from '@/design/theme';
import { present } from '@/helpers/lists';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent } from '@/services/analytics/events';
import { NavBar } from '@/shell/header/NavBar';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { CategoryTags } from './CategoryTags';
import { TabbedCategories } from './TabbedCategories';
import { closedTab, contentOf, openWorkoutsTab } from './workoutsTab';

/** Everything there is to train, as the editors arrange it. */
export function WorkoutsScreen({ navigation }: ScreenProps<'Workouts'>) {
  const [tab, show] = useState(closedTab);
  const [{ loadCategories, openCategory, openTag, reload }] = useState(() => openWorkoutsTab(show));
  useEffect(() => {
    Analytics.track(analyticsEvent.EXPLORE_SCREEN_ACTIVE, { version: '3.0' }, true);
    loadCategories();
  }, [loadCategories]);

  const { categories, category, loadingCategory, tag, loadingTag } = tab;
  const tags = loadingCategory ? [] : present(category?.tags);
  const content = contentOf(tab);

  return (
    <Screen
      navigation={navigation}
      bar={
        <NavBar
          navigation={navigation}
          navTitle={Constants.appTitle}
          appLogoHeader
          displayWaterTracker
          showSearchAction
        />
      }
    >
      {!tab.isLoadingCategories && (
        <>
          <TabbedCategories
            categories={categories}
            activeCategoryId={loadingCategory ?? category?.id}
            activateCategory={openCategory}
          />
          <DashboardSeparator />
        </>
      )}
      <ScrollView
        testID="workoutTab"
        showsVerticalScrollIndicator={false}
        style={Styles.flex}
        contentContainerStyle={[styles.page, !tags.length && styles.withoutTags]}
      >
        {tags.length > 0 && (
          <CategoryTags
            tags={tags}
            activeTag={loadingTag ? { id: loadingTag } : tag}
            activateTag={(id) => openTag(id, true)}
          />
        )}
        {content === 'loading' || content === 'failed' ? (
          <LoadingErrorPanel
            loading={content === 'loading'}
            errorMsg={Errors.GENERIC}
            onReload={reload}
          />
        ) : (
          <SectionsContent sections={content} navigation={navigation} />
        )}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: SPACING.S },
  withoutTags: { paddingTop: SPACING.S },
});
