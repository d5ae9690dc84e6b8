/*
 * Shows a recipe with its picture, totals, ingredients and method, together with the menu and the
 * button that act on it. `useNutritionMeal` holds the recipe, the chosen calorie version and the
 * state of the menu; its result goes into `useAdjustedMeal`, which returns the adjusted meal, the
 * chosen alternatives and the actions for planning and deleting. Totals are reckoned from the
 * adjusted meal, while the texts and ingredients come from the chosen version.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { imageSource } from '@/components/images/imageSource';
import { PictureViewer } from '@/components/images/PictureViewer';
import { MealText } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { ICON_TYPE, iconLabel, SvgIcons } from '@/design/icons';
import { Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, ZaravovadiText } from '@/design/text';
import { GraysColour, PrimaryColour, SPACING } from '@/design/theme';
import { formatDecimalNumber } from '@/helpers/numbers';
import type { NutritionMeal } from '@/helpers/nutritionRecords';
import { feUnitTypeFormat } from '@/helpers/units';
import { startWindow } from '@/platform/window';
import { NavBar } from '@/shell/header/NavBar';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { LoadingCover } from '../parts/LoadingCover';
import { MoreActionsMeal } from '../parts/MoreActionsMeal';
import { RecipeMacros } from '../parts/RecipeMacros';
import { RecipeMethods } from '../parts/RecipeMethods';
import { RecipeTabs } from '../parts/RecipeTabs';
import { totalsPerPerson } from '../rules/adjustedMeal';
import { isUserCreatedMeal } from '../rules/itemKinds';
import { isLegacyMeal } from '../rules/legacyMeals';
import { useNutritionMeal } from '../useNutritionMeal';
import { Ingredients } from './Ingredients';
import type { MealParams } from './MealScreen';
import { NutritionPrepAndCookTime } from './NutritionPrepAndCookTime';
import { StretchyScrollView } from './StretchyScrollView';
import { useAdjustedMeal } from './useAdjustedMeal';

type OpenedMealProps = {
  navigation: Navigation;
  given: NutritionMeal;
  /**
   * Never undefined: the screen passes an empty object when it was opened without params.
   */
  params: NonNullable<MealParams>;
};

/**
 * Read once when the module loads. The picture is a square of this side, in the page and in the
 * request for the image alike.
 */
const { width: side } = startWindow;

/**
 * The screen gives this a key of the meal's id, so another meal mounts it anew and state such as
 * the open photo does not carry over.
 */
export function OpenedMeal({ navigation, given, params }: OpenedMealProps) {
  const recipe = useNutritionMeal(given, navigation);
  const { favourite, selectedCommonMealData, trackMealEvent, trackCdpEventForMeal } = recipe;
  // It is there from the start.
  const meal = recipe.meal ?? given;
  // The chosen calorie version, or the meal itself while none is chosen. Name, kind, times,
  // servings, ingredients and method are taken from it; the picture and the question whose recipe
  // it is stay with `meal`.
  const shown = selectedCommonMealData ?? meal;
  // `meal` is put in again after the spread, so that the hook gets the fallback where
  // `recipe.meal` is undefined. What is not named here stays together in `plan`: adding to the
  // plan, deleting and taking an alternative.
  const { adjusted, selections, isSaving, ...plan } = useAdjustedMeal(
    { ...recipe, meal },
    params,
    navigation,
  );
  const totals = totalsPerPerson(adjusted);
  // Of a recipe of the older search only the calories are known.
  const hasMacros = totals.totalCarbs + totals.totalFat + totals.totalProtein > 0;
  // The three stand or fall together. With 30 g carbs, 0 g fat and 12 g protein the sum is 42, and
  // fat is shown as an amount of zero; only when the sum is 0 do all three become dashes.
  const grams = (amount: number) => (hasMacros ? `${formatDecimalNumber(amount)}g` : '–');
  const [isPhotoOpen, setPhotoOpen] = useState(false);
  const isOwn = isUserCreatedMeal(meal);
  // Such a meal gets no menu and no tabs, and the button only if `onAddToPlan` was handed over.
  const isLegacy = isLegacyMeal(meal);

  // As an effect event it reads the current params and handlers without being a dependency, so the
  // effect can keep its empty list and new handlers do not report the opening again. A missing
  // origin is sent as the text "null".
  const report = useEffectEvent(() => {
    trackMealEvent('Meal Opened', { 'Route Origin': params.routeOrigin ?? 'null' });
    trackCdpEventForMeal('Recipe Viewed');
  });
  useEffect(() => report(), []);

  // The menu uses one toggle for adding and removing a favourite, as `favourite` decides which of
  // them it means. The cover lies over the page while the recipe is deleted or the plan is saved.
  // Empty texts are dropped before time slot and diet are joined, so no bar is left without a
  // neighbour. The photo opens only if the meal has a picture. The member's own recipe gets no
  // `onStep`, and so no arrows for alternatives. A change of tab sends "Recipe Viewed" again, this
  // time with the name of the tab.
  return (
    <Screen
      navigation={navigation}
      underBar
      bar={
        <NavBar
          navigation={navigation}
          transparent
          canGoBack
          hideBackText
          circleBack
          hideProfile
          headerRight={
            !isLegacy && (
              <Touchable
                aria-label={iconLabel(ICON_TYPE.Submenu)}
                hitSlop={12}
                onPress={recipe.onMoreMealAction}
                style={Styles.circleBack}
              >
                <SvgIcons type={ICON_TYPE.Submenu} width={18} height={18} />
              </Touchable>
            )
          }
        />
      }
      over={
        <>
          <MoreActionsMeal
            isVisible={recipe.showMealMoreAction}
            theme={recipe.moreActionModalTheme}
            logMealMoreActionPopupOptionSelected={recipe.logMealMoreActionPopupOptionSelected}
            onBackdropPress={recipe.onHideMoreMealAction}
            onSubmit={recipe.onHideMoreMealAction}
            showCalorieOptions
            calories={recipe.selectableCalorieRanges}
            selectedCalorie={recipe.selectedCalorieOption}
            onCalorieOptionChange={recipe.onCalorieOptionChanged}
            isFavourite={favourite}
            addFavouriteMeal={recipe.toggleFavourite}
            removeFavouriteMeal={recipe.toggleFavourite}
            onEdit={() => recipe.onEditMeal()}
            isUserCreatedMeal={isOwn}
            onDeleteUserMeal={plan.deleteRecipe}
          />
          <PictureViewer
            isVisible={isPhotoOpen}
            url={meal.imageUrl}
            width={side}
            onClose={() => setPhotoOpen(false)}
          />
          <LoadingCover isVisible={recipe.deletingMeal || isSaving} />
        </>
      }
      style={styles.screen}
    >
      <StretchyScrollView
        headerImage={imageSource({
          url: meal.imageUrl,
          width: side,
          height: side,
          alternative: AlternativeImageType.MEAL,
        })}
        imageName={meal.name}
        imageWidth={side}
        imageHeight={side}
        onImagePress={meal.imageUrl ? () => setPhotoOpen(true) : undefined}
        bottomActionButton={
          (!isLegacy || params.onAddToPlan) && (
            <Button
              label={MealText.ADD_TO_PLAN}
              size={BUTTON_SIZE.Large}
              onPress={plan.addToPlan}
            />
          )
        }
      >
        <View style={styles.head}>
          <ZaravovadiText
            text={shown.name}
            accessibilityRole="header"
            uppercase
            fontSize={FONT_SIZE.H3}
            style={styles.name}
          />
          <View style={styles.kind}>
            <AppText
              text={[shown.timeSlot, shown.dietType?.type]
                .map(feUnitTypeFormat)
                .filter(Boolean)
                .join(' | ')}
              color={GraysColour.OriginalGray}
            />
            {favourite && (
              <>
                <AppText text="|" color={GraysColour.OriginalGray} />
                <SvgIcons
                  type={ICON_TYPE.HeartFilled}
                  width={16}
                  height={16}
                  fill={PrimaryColour.FireOrange}
                />
              </>
            )}
          </View>
          <RecipeMacros
            serving={shown.servingSize}
            calories={String(formatDecimalNumber(totals.totalCalories))}
            carbs={grams(totals.totalCarbs)}
            fat={grams(totals.totalFat)}
            protein={grams(totals.totalProtein)}
            style={styles.macros}
          />
          <NutritionPrepAndCookTime
            preparationTime={shown.preparationTime}
            cookingTime={shown.cookingTime}
          />
        </View>
        {!isLegacy && (
          <RecipeTabs
            onTabChange={(tab_name) => trackCdpEventForMeal('Recipe Viewed', { tab_name })}
            ingredients={
              <Ingredients
                ingredients={shown.ingredients ?? []}
                servingSize={shown.servingSize}
                selections={selections}
                onStep={isOwn ? undefined : plan.takeAlternative}
              />
            }
            methods={
              <View style={styles.methods}>
                <RecipeMethods methods={shown.methodSteps} />
              </View>
            }
          />
        )}
      </StretchyScrollView>
    </Screen>
  );
}

/**
 * The kind is a row so that the heart of a favourite, with a bar of its own, can follow the text.
 */
const styles = StyleSheet.create({
  // The page reaches to the foot of the screen, below the button.
  screen: { paddingBottom: 0 },
  head: { padding: SPACING.S, paddingTop: SPACING.M },
  name: { lineHeight: 26 },
  kind: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.Xxxxs,
    marginTop: SPACING.Xxxxs,
  },
  macros: { marginVertical: SPACING.S },
  methods: { paddingHorizontal: SPACING.Xxs },
});
