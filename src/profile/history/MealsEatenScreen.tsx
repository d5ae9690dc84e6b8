import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { ContentCardMeal } from './ContentCardMeal';
import { HistorySearchPage, Samples } from './HistorySearchPage';

export const MealsEatenScreen = ({ navigation }: ScreenProps<'MealsEaten'>) => (
  <HistorySearchPage
    navigation={navigation}
    title="Meals Eaten"
    placeholder="Search Meals Eaten"
    filterTitle="Filter Meals"
  >
    <Samples title="Meals Eaten">
      <ContentCardMeal cardTitle="Chicken & Roasted Veg" />
      <ContentCardMeal cardTitle="Chicken & Roasted Veg" />
    </Samples>
  </HistorySearchPage>
);
