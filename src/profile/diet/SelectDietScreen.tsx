/*
 * Lets her pick a diet, saves it on the server and leads her on. The list is fetched first, and
 * another screen stands in until it is there. A press in the list merely sets the choice; the foot
 * button applies it, after a question if she comes from the profile. From there a new diet also
 * clears the plan and she goes back, otherwise she goes on to Nutrition.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useFetched } from '@/components/hooks/useFetched';
import { FootButton } from '@/components/small/FootButton';
import { LoadingModal } from '@/components/small/LoadingModal';
import { AppStrings, ButtonText } from '@/constants/texts';
import { Image } from '@/design/Image';
import { H2, WEIGHT } from '@/design/text';
import { SPACING } from '@/design/theme';
import type { NutritionDietType } from '@/helpers/nutritionRecords';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent, analyticsProps } from '@/services/analytics/events';
import { NavBar } from '@/shell/header/NavBar';
import type { HandedOver } from '@/shell/navigation/handOver';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { useAppDispatch } from '@/store/hooks';
import { useCustomGoBack } from '../useCustomGoBack';
import { changeNutritionSettings } from './changeNutritionSettings';
import { clearOutdatedPlan } from './clearOutdatedPlan';
import { loadDietTypes } from './loadDietTypes';
import { SelectDietItemPanel } from './SelectDietItemPanel';
import { tellMessagingOfDiet } from './tellMessagingOfDiet';

const { DIET_TYPE, PREV_DIET_TYPE } = analyticsProps;

export type SelectDietParams =
  | {
      /** She has a plan, which a new diet clears; afterwards she goes back. */
      fromProfile?: boolean;
      /** The one that she has. */
      diet?: NutritionDietType;
      customGoBack?: HandedOver<() => void>;
    }
  | undefined;

/** Asks for the diet that recipes and meal plans follow. */
export function SelectDietScreen({ navigation, route: { params } }: ScreenProps<'SelectDiet'>) {
  const dispatch = useAppDispatch();
  const { fromProfile, diet } = params ?? {};
  const customGoBack = useCustomGoBack(params?.customGoBack);
  const { data: dietTypes, failure, reload } = useFetched(() => dispatch(loadDietTypes()));
  // Starts empty even if she has a diet, so no row is marked until she presses one.
  const [choice, setChoice] = useState<NutritionDietType>();
  const [isSaving, setSaving] = useState(false);

  // Shared by the screen with the list and the one shown before it has loaded.
  const bar = (
    <NavBar
      navigation={navigation}
      canGoBack
      customGoBack={customGoBack}
      hideBackText
      circleBack
      themeLight
      transparent
    />
  );
  if (!dietTypes) {
    // The screen for a missing list goes back through its navigation, so a handed-over way back
    // has to be put in there as well as in the bar.
    const wayBack = { ...navigation, goBack: customGoBack ?? navigation.goBack };
    return <UnloadedScreen navigation={wayBack} bar={bar} failure={failure} reload={reload} />;
  }

  // Saves first and does the rest only if that worked. On failure she stays here with her choice
  // still marked, and can press again.
  const apply = async (chosen: NutritionDietType) => {
    setSaving(true);
    if (!(await dispatch(changeNutritionSettings({ dietType: chosen })))) {
      setSaving(false);
      return;
    }
    // Without a diet in the params, any choice counts as new.
    if (chosen.type !== diet?.type) tellMessagingOfDiet(chosen);
    if (!fromProfile) {
      navigation.navigate('Nutrition');
      return;
    }

    // A former diet that isn't known is reported as the text 'null', so the property is present
    // either way.
    Analytics.track(analyticsEvent.PROFILE_DIET_TYPE_CHANGED, {
      [PREV_DIET_TYPE]: diet?.type ?? 'null',
      [DIET_TYPE]: chosen.type,
    });
    // Waits for the clearing before going back, while the loading modal covers the screen.
    await dispatch(clearOutdatedPlan());
    navigation.pop();
  };

  const press = () => {
    // The button is disabled without a choice; this also tells the compiler that there is one
    // below.
    if (!choice) return;
    // Outside the profile there is no plan to warn about.
    if (!fromProfile) {
      apply(choice);
      return;
    }
    // Nothing has been saved at this point, so No needs no handler.
    alert(
      AppStrings.profileSettings.TITLE_CHANGE_DIET,
      'Are you sure you want to change your diet? Please note changing your diet will clear your current meal plan.',
      [
        { text: ButtonText.NO, style: 'cancel' },
        { text: ButtonText.YES, onPress: () => apply(choice) },
      ],
    );
  };

  // The button compares types, so choosing the diet she already has can't be applied and can't
  // clear her plan. The rows compare ids, which mark the pressed one.
  return (
    <Screen
      navigation={navigation}
      bar={bar}
      underBar
      foot={
        <FootButton
          label={fromProfile ? ButtonText.APPLY : ButtonText.GET_STARTED}
          disabled={!choice || choice.type === diet?.type}
          busy={isSaving}
          onPress={press}
        />
      }
      over={<LoadingModal isVisible={isSaving} />}
    >
      <Image source={require('@/images/diet-header.jpg')} style={styles.picture} />
      <H2
        text="Choose your diet type to personalise your meal plan"
        weight={WEIGHT.SemiBold}
        style={styles.title}
      />
      <ScrollView
        role="radiogroup"
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      >
        {dietTypes.map((item) => (
          <SelectDietItemPanel
            key={item.id}
            item={item}
            isSelected={item.id === choice?.id}
            onPress={setChoice}
            bottomBorder
          />
        ))}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  picture: { aspectRatio: 16 / 9 },
  title: { marginHorizontal: SPACING.S, marginTop: SPACING.M, marginBottom: SPACING.Xxxs },
  list: { paddingHorizontal: SPACING.S },
});
