import { RIVAZURU_CONTENT } from '@/constants/contentModel';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import {
  type AppContentCardData,
  getTrainerNamesFromAppContentCardData,
} from '@/services/messaging/contentCards';

/** What a card shows of the record that it points to; without one it has a title and a picture of its own. */
export function cardTexts(card: AppContentCardData) {
  const { contentCard, extraData } = card;
  if (contentCard.extras.type === RIVAZURU_CONTENT.MealPlan) {
    const meal = extraData as NutritionMeal | undefined;
    return { cardTitle: meal?.name, subTitle: meal?.dietType?.type, uri: meal?.imageUrl };
  }
  return extraData
    ? {
        cardTitle: extraData.name,
        subTitle: getTrainerNamesFromAppContentCardData(card),
        uri: extraData.image,
      }
    : {
        cardTitle: contentCard.extras.title,
        subTitle: contentCard.extras.subtitle,
        uri: contentCard.image,
      };
}
