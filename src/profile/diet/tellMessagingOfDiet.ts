import type { NutritionDietType } from '@/helpers/nutritionRecords';
import { messagingService } from '@/platform/messagingService';
import { analyticsEvent, analyticsProps } from '@/services/analytics/events';

const { DIET_TYPE } = analyticsProps;

export function tellMessagingOfDiet({ type }: NutritionDietType) {
  messagingService.logCustomEvent(analyticsEvent.PROFILE_DIET_TYPE_CHANGED, { [DIET_TYPE]: type });
  messagingService.setAttribute(DIET_TYPE, type);
}
