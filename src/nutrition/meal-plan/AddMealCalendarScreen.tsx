/*
 * Shows a month in which the member picks days, then sends them either a copy of a whole day or a
 * single meal. The type in the route decides which. The picks are state of this screen, filtered
 * against today at each render, and the hook of the meal plans does the sending. The callbacks
 * given to it lead back after a copy, and to the plan after an added meal.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNow } from '@/components/hooks/useNow';
import { MonthCalendar } from '@/components/pickers/MonthCalendar';
import { CalendarDay } from '@/components/small/dayCells';
import { FootButton } from '@/components/small/FootButton';
import { LoadingModal } from '@/components/small/LoadingModal';
import { NutritionCalendarType } from '@/constants/enums';
import { ButtonText, MealPlanText } from '@/constants/texts';
import { Styles } from '@/design/styles';
import { FONT_SIZE } from '@/design/text';
import { SPACING } from '@/design/theme';
import { dayText } from '@/helpers/dates';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { startWindow } from '@/platform/window';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { ListItemMeal } from '../parts/ListItemMeal';
import { useMealPlans } from '../useMealPlans';

export type AddMealCalendarParams = {
  type: NutritionCalendarType;
  /** Those of the day that is copied, or the one that is added. */
  meals: NutritionMeal[];
  /** The day that is copied, as 2025-03-01. */
  mealPlanDate?: string;
};

/** Lets the member choose the days that get a meal, or all meals of another day. */
export function AddMealCalendarScreen({
  navigation,
  route: { params },
}: ScreenProps<'AddMealCalendarView'>) {
  const { type, meals, mealPlanDate } = params;
  const { isLoading, ...plan } = useMealPlans();
  // The days that can be chosen begin today, also when the page has stayed open overnight.
  const today = dayText(useNow());
  const [chosen, setDays] = useState<string[]>([]);
  // Texts such as 2025-03-01 sort as their dates do, so comparing them is enough. Once today is
  // 2025-03-02, a pick of 2025-03-01 drops out here, and with it out of the marks and the request.
  const days = chosen.filter((day) => day >= today);
  // The day that was picked first, not the earliest: after 2025-03-09 and then 2025-03-04 it is
  // 2025-03-09. Undefined without picks, which disables the button.
  const [firstDay] = days;

  // Works from the filtered days, so those that have passed leave the state at the next press. A
  // second press takes a day out, which keeps it from being listed twice.
  const toggle = (day: string) =>
    setDays(days.includes(day) ? days.filter((other) => other !== day) : [...days, day]);

  // The answer may come when she has already left the page; she is not pulled away from where she
  // is then.
  const showPlan = (day: string) => {
    if (!navigation.isFocused()) return;
    navigation.navigate('Nutrition', { nutritionTab: 'mealPlan', selectedDate: day });
  };

  const proceed = () => {
    const [meal] = meals;
    if (type === NutritionCalendarType.DUPLICATE) {
      if (mealPlanDate) {
        plan.submitDuplicateMealPlan(mealPlanDate, days, meals, () => {
          if (navigation.isFocused()) navigation.goBack();
        });
      }
    } else if (meal && firstDay) {
      // Only the first meal is added. With false and null it keeps its own time slot and is not
      // planned as a switch.
      plan.addMealToPlan(days, meal, false, null, () =>
        plan.onSuccessAddMealToPlan(firstDay, () => showPlan(firstDay)),
      );
    }
  };

  // The copied day is marked along with the picks but can't become one, as a press on it is
  // ignored below.
  const marked = mealPlanDate ? [mealPlanDate, ...days] : days;
  return (
    <Screen
      navigation={navigation}
      title={MealPlanText.calendarTitle(type)}
      hideBackText
      scroll
      foot={
        <FootButton
          label={ButtonText.CONTINUE}
          disabled={!firstDay || meals.length === 0}
          onPress={proceed}
        />
      }
      over={<LoadingModal isVisible={isLoading} />}
    >
      <MonthCalendar
        dayComponent={MealDay}
        initialDate={mealPlanDate && mealPlanDate > today ? mealPlanDate : today}
        markedDates={Object.fromEntries(marked.map((day) => [day, { selected: true }]))}
        onDayPress={({ dateString }) => {
          if (dateString !== mealPlanDate) toggle(dateString);
        }}
        style={styles.calendar}
      />
      <View style={styles.meals}>
        {meals.map((meal) => (
          <ListItemMeal
            key={`${meal.timeSlot} ${meal.id}`}
            mealPlan={meal}
            mealType={meal.timeSlot}
          />
        ))}
      </View>
    </Screen>
  );
}

type DayProps = ComponentProps<NonNullable<ComponentProps<typeof MonthCalendar>['dayComponent']>>;

const MealDay = ({ date, state, marking }: DayProps) => (
  <CalendarDay
    day={date?.day ?? ''}
    fontSize={FONT_SIZE.H4}
    isActive={marking?.selected}
    isDisabled={state === 'disabled'}
    style={Styles.mealCalendarDay}
  />
);

const styles = StyleSheet.create({
  calendar: { alignSelf: 'center', width: 0.9 * startWindow.width },
  meals: { paddingHorizontal: SPACING.S, paddingTop: SPACING.M },
});
