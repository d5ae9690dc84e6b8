import { ScrollView, StyleSheet } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors } from '@/constants/texts';
import { SectionsContent } from '@/content/sections/SectionsContent';
import { SPACING } from '@/design/theme';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { fetchRecipesSections } from '../api/fetchRecipesSections';
import { useFavouritesMeals } from '../useFavouritesMeals';
import { useNutritionSettings } from '../useNutritionSettings';

type RecipesScreenProps = {
  navigation: Navigation;
  /** Whose recipes show in place of those of the member's own diet. */
  dietTypeId?: string;
};

/** The recipes that editors have put together for a diet. */
export function RecipesScreen({ navigation, dietTypeId }: RecipesScreenProps) {
  const { dietType } = useNutritionSettings();
  const { getFavouriteMeals } = useFavouritesMeals();
  const {
    data: sections,
    isLoading,
    reload,
  } = useFetched(async (ownDietId) => {
    const [found] = await Promise.all([
      fetchRecipesSections(dietTypeId ?? ownDietId),
      // The hearts of the recipes come from them.
      getFavouriteMeals(),
    ]);
    return found.length > 0 ? [null, { data: found }] : [new Error('No recipes came'), null];
  }, dietType?.id);

  if (!sections) {
    return (
      <LoadingErrorPanel
        loading={isLoading}
        errorMsg={Errors.LOADING_RECIPES_FAILED}
        onReload={reload}
      />
    );
  }
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.sections}>
      <SectionsContent navigation={navigation} sections={sections} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ sections: { paddingTop: SPACING.M } });
