import type { ShoppingListGroup } from '@/helpers/nutritionRecords';
import { sendNutritionQuery } from './sendNutritionQuery';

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
export const fetchShoppingList = (dateFrom: Date | string, dateTo: Date | string) =>
  sendNutritionQuery<ShoppingListGroup[]>(
    'getShoppingList',
    GET_LIST,
    { dateFrom, dateTo },
    'shoppingList',
  );
