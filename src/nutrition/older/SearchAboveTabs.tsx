import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { SearchMealsScreen } from '../search/SearchMealsScreen';
import { LegacySearchMealsScreen } from './LegacySearchMealsScreen';

/** Above a page that lies over the tabs. The older search knows neither the newer times of the day nor diets. */
export function SearchAboveTabs(props: ScreenProps<'SearchMeals'>) {
  const { timeSlot, dietTypeId } = props.route.params ?? {};
  return timeSlot || dietTypeId ? (
    <SearchMealsScreen {...props} />
  ) : (
    <LegacySearchMealsScreen {...props} />
  );
}
