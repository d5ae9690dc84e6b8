/*
 * Shows the recipes from useUserCreatedMeals under a card that opens 'CyorScreen' to write
 * another. An empty list is explained in one of two ways: with an error panel that can load again,
 * or with a text that there are none yet.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingErrorPanel } from '@/components/small/LoadingErrorPanel';
import { Errors, MealText, NutritionText } from '@/constants/texts';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { AppText, FONT_SIZE, WEIGHT } from '@/design/text';
import { SPACING } from '@/design/theme';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { useUserCreatedMeals } from '../useUserCreatedMeals';
import { BookRecipes } from './BookRecipes';
import { CreateYourRecipeCTA } from './CreateYourRecipeCTA';
import { EmptyBook } from './EmptyBook';

/** The recipes that the member has written. */
export function CustomisedRecipes({ navigation }: { navigation: Navigation }) {
  const { fetching, userCreatedMeals, failure, reload } = useUserCreatedMeals();
  // This replaces the header too, so the card cannot be pressed until the fetch has ended.
  if (fetching) return <LoadingSpinner />;

  // A failure shows just when there are no recipes; if there are some, they are listed and it goes
  // unmentioned. The header is there in both cases, so she can still write a recipe after a failed
  // load.
  return (
    <BookRecipes
      navigation={navigation}
      recipes={userCreatedMeals}
      header={
        <View style={styles.header}>
          <CreateYourRecipeCTA onPress={() => navigation.push('CyorScreen', {})} />
          <AppText
            text={MealText.RECENTLY_ADDED}
            accessibilityRole="header"
            fontSize={FONT_SIZE.L}
            weight={WEIGHT.SemiBold}
          />
        </View>
      }
      empty={
        failure ? (
          <LoadingErrorPanel errorMsg={Errors.LOADING_RECIPES_FAILED} onReload={reload} />
        ) : (
          <EmptyBook text={NutritionText.NO_MEALS_ADDED} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: SPACING.M, paddingHorizontal: SPACING.S, paddingVertical: SPACING.Xxs },
});
