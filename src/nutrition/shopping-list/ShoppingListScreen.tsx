import { format } from 'date-fns/format';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEachVisit } from '@/components/hooks/useEachVisit';
import { useIsOnline } from '@/components/hooks/useIsOnline';
import { useNow } from '@/components/hooks/useNow';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors, NutritionText, ShoppingListText } from '@/constants/texts';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText, FONT_SIZE, ZaravovadiText } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { dayText } from '@/helpers/dates';
import { Analytics } from '@/services/analytics/Analytics';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getShoppingList } from '../api/shoppingList';
import { shoppingWeek } from '../rules/shoppingWeek';
import { storeShoppingListCheckedItems } from '../state/shoppingList';
import { ShoppingListItemSection } from './ShoppingListItemSection';
import { UserShoppingList } from './UserShoppingList';

export type ShoppingListParams =
  | {
      /** A day of the week to shop for, as 2025-03-01; today without one. */
      selectedWeek?: string;
    }
  | undefined;

/** What her meal plan needs for a week, to tick off in the shop, and what she wants besides. */
export function ShoppingListScreen({ navigation, route }: ScreenProps<'ShoppingList'>) {
  const selectedWeek = route.params?.selectedWeek;
  const now = useNow();
  const week = shoppingWeek(selectedWeek ?? now);
  const monday = dayText(week.startDate);

  const dispatch = useAppDispatch();
  const held = useAppSelector(({ meals }) => meals.shoppingList);
  const ticks = useAppSelector(({ offlineData }) => offlineData.checkedShoppingListItems[monday]);
  const groups = held.startDate === monday ? held.data : undefined;

  useEffect(() => {
    Analytics.track('Shopping List Opened');
    Analytics.track('Shopping List Active', {}, false, true, false);
  }, []);

  const load = () => dispatch(getShoppingList(week));
  // Her plan may have changed meanwhile.
  useEachVisit(load, monday);
  const isOnline = useIsOnline();

  const save = (name: string, isChecked: boolean) => {
    Analytics.track(`Shopping List Ingredient ${isChecked ? 'Ticked' : 'UnTicked'}`, {
      'Ingredient Name': name,
    });
    dispatch(storeShoppingListCheckedItems({ weekStart: monday, name, isChecked }));
  };

  return (
    <Screen
      navigation={navigation}
      title={ShoppingListText.TITLE}
      hideBackText
      scroll={{ showsVerticalScrollIndicator: false }}
    >
      <ZaravovadiText
        text={ShoppingListText.week(format(week.startDate, 'do MMM yyyy'))}
        accessibilityRole="header"
        uppercase
        textAlign="center"
        fontSize={FONT_SIZE.M}
        style={styles.title}
      />
      {groups?.map((group) => (
        <ShoppingListItemSection key={group.name} item={group} checkedItems={ticks} save={save} />
      ))}
      {groups?.length === 0 && (
        <AppText
          text={NutritionText.NO_MEALS_ADDED}
          textAlign="center"
          color={GraysColour.OriginalGray}
          style={styles.empty}
        />
      )}
      <View>
        {held.hasFailed || !(groups || isOnline) ? (
          <LoadingErrorPanel errorMsg={Errors.GENERIC} onReload={load} />
        ) : (
          !groups && <LoadingSpinner style={styles.loading} />
        )}
      </View>
      <UserShoppingList selectedWeek={selectedWeek} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingVertical: SPACING.Xs,
    borderBottomWidth: 1,
    borderBottomColor: GraysColour.LighterGray,
  },
  loading: { paddingTop: SPACING.M },
  empty: { paddingTop: SPACING.M },
});
