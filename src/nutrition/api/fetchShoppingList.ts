import { present } from '@/helpers/lists';
import type { ShoppingListGroup } from '@/helpers/nutritionRecords';
import { fetchNutritionList } from './fetchNutritionList';

const GET_LIST = `
  query getShoppingList($dateFrom: String!, $dateTo: String!) {
    Nutrition {
      shoppingList(dateFrom: $dateFrom, dateTo: $dateTo) {
        name
        items { unit value name }
      }
    }
  }
`;

/** What her plan needs between two moments; undefined when it did not come. */
export async function fetchShoppingList(dateFrom: Date | string, dateTo: Date | string) {
  const groups = await fetchNutritionList<ShoppingListGroup>(
    'getShoppingList',
    GET_LIST,
    { dateFrom, dateTo },
    'shoppingList',
  );
  return groups?.map((group) => ({ ...group, items: present(group.items) }));
}
