/*
 * Draws the week picker and, for the selected day, the calories, a row for each time slot and the
 * actions on the whole day. One hook holds the shown week and another the planned meals, from
 * which the day is picked by its date at each render. A version that she chooses is kept here as
 * pending and goes into the total and its row until the request has ended. If the week has failed
 * to load, an error panel with a reload replaces the calories and the rows.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { ButtonText, Errors, MealPlanText } from '@/constants/texts';
import { SPACING } from '@/design/theme';
import { inOrder } from '@/helpers/inOrder';
import { getFormattedStartAndEndDate } from '@/helpers/weeks';
import { alert } from '@/platform/alert';
import { popupChoice } from '@/services/customerData/popupChoice';
import { TrackingServices } from '@/services/customerData/TrackingServices';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { LoadingCover } from '../parts/LoadingCover';
import { dayTotal, type PendingVersion } from '../rules/dayTotal';
import { isSameEntry, isSameSlot } from '../rules/mealSlots';
import { useMealPlans } from '../useMealPlans';
import { useNutritionSettings } from '../useNutritionSettings';
import { CaloriePanels } from './CaloriePanels';
import { MealPlanButtons } from './MealPlanButtons';
import { MealPlanListItemMeal } from './MealPlanListItemMeal';
import { SlotRows } from './SlotRows';
import { useShownWeek } from './useShownWeek';
import { useSlotOrder } from './useSlotOrder';
import { WeekPicker } from './WeekPicker';

type MealPlanProps = {
  navigation: Navigation;
  /** The day that the screen was opened for. */
  openedDate?: string;
  /** The tab is on show. */
  isActivated: boolean;
  /** Asks for her calorie range, without which the server can't choose her meals. */
  askForRange: () => void;
};

/**
 * Names the popup both when its opening is logged and for the answers, so the two must share it.
 * It is not the title that she reads.
 */
const DO_IT_FOR_ME_POPUP = 'Do It FOr Me';

/** The member's week of meals, one day at a time. */
export function MealPlan({ navigation, openedDate, isActivated, askForRange }: MealPlanProps) {
  const { calorieRange } = useNutritionSettings();
  const { data, isLoading, ...plan } = useMealPlans();
  const week = useShownWeek(isActivated);
  const { order, reorder } = useSlotOrder();
  const { pending, chooseVersion } = useChosenVersion();
  const { selectedDay, weekDays } = week;
  // A day that is not held counts as one without meals: its slots are drawn empty and it can't be
  // duplicated.
  const meals = data.find(({ date }) => date === selectedDay)?.meals ?? [];

  // As an effect event it sees the latest week and navigation without making the effect depend on
  // them. Clearing the parameter matters: otherwise opening the same day a second time would leave
  // the value unchanged, and the effect would not run.
  const showOpenedDate = useEffectEvent((date: string) => {
    week.selectDay(date);
    navigation.setParams({ selectedDate: undefined });
  });
  useEffect(() => {
    // A day that arrives while another tab is on show waits until this one is activated.
    if (isActivated && openedDate) showOpenedDate(openedDate);
  }, [isActivated, openedDate]);

  const search = (timeSlot: string, switchMeal?: true) =>
    navigation.navigate('SearchMeals', { timeSlot, selectedDate: selectedDay, switchMeal });
  const openShoppingList = () => navigation.navigate('ShoppingList');

  // Only the Yes button is given an action, so No leaves the plan as it is. The day is the one
  // that was selected when the question came up.
  const askToDoItForMe = () => {
    const choose = popupChoice(DO_IT_FOR_ME_POPUP);
    TrackingServices.Mparticle.logPopupOpenEvent({ popup_name: DO_IT_FOR_ME_POPUP });
    alert(MealPlanText.DO_IT_FOR_ME_TITLE, MealPlanText.DO_IT_FOR_ME_QUESTION, [
      { text: ButtonText.NO, onPress: choose(ButtonText.NO) },
      {
        text: ButtonText.YES,
        onPress: choose(ButtonText.YES, () => plan.doItForMe(selectedDay)),
      },
    ]);
  };

  // Until the order of the slots is there, no rows are drawn, while the calories and the buttons
  // already show. The loading cover stands outside the scroll view and so does not move with the
  // content.
  return (
    <View style={styles.plan}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <WeekPicker
          titleWeek={getFormattedStartAndEndDate(weekDays[0], weekDays[6])}
          weekDays={weekDays}
          selectedDay={selectedDay}
          selectDay={week.selectDay}
          handleLeftPress={week.showPreviousWeek}
          handleRightPress={week.showNextWeek}
        />
        {week.hasFailed ? (
          <>
            <LoadingErrorPanel
              errorMsg={Errors.GENERIC}
              onReload={week.reload}
              style={styles.failure}
            />
            <MealPlanButtons onShoppingList={openShoppingList} />
          </>
        ) : (
          <>
            <CaloriePanels total={dayTotal(meals, pending)} range={calorieRange} />
            {order && (
              <SlotRows
                slots={order}
                onReorder={reorder}
                renderSlot={(slot) => {
                  // Undefined makes this an empty row, whose press opens the search for its slot
                  // instead of a meal.
                  const meal = meals.find((planned) => isSameSlot(planned, { timeSlot: slot }));
                  return (
                    <MealPlanListItemMeal
                      navigation={navigation}
                      date={selectedDay}
                      mealType={slot}
                      mealPlan={meal}
                      pendingOption={
                        meal && pending && isSameEntry(meal, pending.meal)
                          ? pending.option
                          : undefined
                      }
                      onPress={() =>
                        meal
                          ? navigation.navigate('Meal', { meal, selectedDate: selectedDay })
                          : search(slot)
                      }
                      onSwap={() => search(slot, true)}
                      onTrash={(planned) => plan.removeMeal(planned, selectedDay)}
                      onCalorieOptionChange={(chosenFor, option) =>
                        chooseVersion({ meal: chosenFor, option }, selectedDay)
                      }
                    />
                  );
                }}
              />
            )}
            <MealPlanButtons
              onDoItForMe={calorieRange ? askToDoItForMe : askForRange}
              onShoppingList={openShoppingList}
              onDuplicate={
                meals.length > 0 ? () => plan.duplicateMealPlan(selectedDay, navigation) : undefined
              }
            />
          </>
        )}
      </ScrollView>
      <LoadingCover isVisible={isLoading} />
    </View>
  );
}

/** A version counts from the press on, until the server has answered; then the plan decides. */
function useChosenVersion() {
  const { changeMealCalorieOption } = useMealPlans();
  // There is one pending version for the whole plan, so a new choice replaces the former at once,
  // even while the request of the former is still running.
  const [pending, setPending] = useState<PendingVersion>();

  // Each choice is an object of its own, and a request that ends clears only the choice it was
  // made for. If she picks A and then B before A is answered, the end of A finds B pending and
  // leaves it, and the end of B clears it. Without that comparison the row would fall back to the
  // plan's version too early. The clearing also runs after a failure, so a version that was
  // refused does not stay on show.
  const chooseVersion = (chosen: PendingVersion, date: string) => {
    setPending(chosen);
    const { meal, option } = chosen;
    // One after the other, or the plan might end with what she chose first.
    inOrder('meal versions', () => changeMealCalorieOption(date, meal, option.variationId)).finally(
      () => setPending((latest) => (latest === chosen ? undefined : latest)),
    );
  };
  return { pending, chooseVersion };
}

const styles = StyleSheet.create({
  plan: { flex: 1 },
  failure: { paddingVertical: SPACING.Xxl },
});
