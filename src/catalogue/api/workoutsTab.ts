import { sectionFields } from '@/content/api/sectionFields';
import { sendWorkoutTabQuery } from '@/content/api/sendWorkoutTabQuery';
import type { ContentSection, WorkoutTabSearchScreen } from '@/content/types';
import { present } from '@/helpers/lists';

/** A chip of a category. Only on its own does it come with its sections. */
export type WorkoutTabTag = {
  id: string;
  name: string;
  isDefault?: boolean | null;
  sections?: ContentSection[] | null;
};

/** A part of the workouts tab. Only on its own does it come with its tags and sections. */
export type WorkoutTabCategory = {
  id: string;
  name: string;
  isDefault?: boolean | null;
  tags?: WorkoutTabTag[] | null;
  sections?: ContentSection[] | null;
};

type Pages = {
  categories: WorkoutTabCategory[] | null;
  category: WorkoutTabCategory | null;
  tag: WorkoutTabTag | null;
  searchScreen: WorkoutTabSearchScreen | null;
};

/** Null when the call fails, and when there is no such page. */
async function ask<Name extends keyof Pages>(
  name: Name,
  operationName: string,
  document: string,
  variables: object | null = null,
) {
  const [, response] = await sendWorkoutTabQuery<Pages>(operationName, document, variables);
  return response?.data.WorkoutsV2?.[name] ?? null;
}

/** Empty when the call fails. */
export const fetchWorkoutTabV2Categories = async () =>
  present(await ask('categories', 'getCategories', GET_CATEGORIES));

export const fetchWorkoutTabV2Category = (categoryId: string) =>
  ask('category', 'getCategory', GET_CATEGORY, { categoryId });

export const fetchWorkoutTabV2Tag = (tagId: string) => ask('tag', 'getTag', GET_TAG, { tagId });

/** The page on which a search begins. */
export const fetchWorkoutTabV2SearchScreen = () =>
  ask('searchScreen', 'getSearchScreen', GET_SEARCH_SCREEN, {});

const GET_CATEGORIES = `
  query getCategories {
    WorkoutsV2 {
      categories { id name isDefault isTagged order }
    }
  }
`;

const GET_CATEGORY = `
  query getCategory($categoryId: String!) {
    WorkoutsV2 {
      category(categoryId: $categoryId) {
        id
        name
        isDefault
        isTagged
        order
        tags { id isDefault name }
        sections { ${sectionFields} }
      }
    }
  }
`;

const GET_TAG = `
  query getTag($tagId: String!) {
    WorkoutsV2 {
      tag(tagId: $tagId) {
        id
        isDefault
        name
        sections { ${sectionFields} }
      }
    }
  }
`;

const GET_SEARCH_SCREEN = `
  query getSearchScreen {
    WorkoutsV2 {
      searchScreen {
        sections { ${sectionFields} }
      }
    }
  }
`;
