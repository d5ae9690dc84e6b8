import { askContent } from '@/services/api/askContent';
import { type ProgramRecommendation, RECOMMENDATION } from './programRecommendations';

export type ProgramCategory = {
  id: string;
  name: string;
  /** It holds all programs. */
  isDefault: boolean;
  programs?: ProgramRecommendation[];
};

/** None when the call fails. */
export const getProgramCategories = async (): Promise<ProgramCategory[]> =>
  (await askContent('getProgramCategories', GET_CATEGORIES, 'programCategories')) ?? [];

/** With its programs. Null when the call fails. */
export const getProgramCategory = async (categoryId: string): Promise<ProgramCategory | null> =>
  (await askContent('getProgramCategory', GET_CATEGORY, 'programCategory', { categoryId })) ?? null;

const GET_CATEGORIES = /* GraphQL */ `
  query getProgramCategories {
    Content {
      programCategories {
        name
        id
        isDefault
      }
    }
  }
`;

const GET_CATEGORY = /* GraphQL */ `
  query getProgramCategory($categoryId: String) {
    Content {
      programCategory(categoryId: $categoryId) {
        name
        id
        isDefault
        programs {
          ${RECOMMENDATION}
        }
      }
    }
  }
`;
