import { pageSectionFields } from '@/content/api/sectionFields';
import type { ContentSection } from '@/content/types';
import { present } from '@/helpers/lists';
import { sendNutritionQuery } from './sendNutritionQuery';

const GET_RECIPES = `
  query getRecipes($dietTypeId: String) {
    Nutrition {
      recipesScreen(dietTypeId: $dietTypeId) {
        sections { ${pageSectionFields} }
      }
    }
  }
`;

/** The recipes tab for a diet. It is never empty, so an empty list has failed to load. */
export async function fetchRecipesSections(dietTypeId?: string | null) {
  const screen = await sendNutritionQuery<{ sections?: ContentSection[] | null }>(
    'getRecipes',
    GET_RECIPES,
    { dietTypeId },
    'recipesScreen',
  );
  return present(screen?.sections);
}
