/*
 * Turns her answers into daily targets and a calorie range. The form merges what she types over
 * the answers kept from her last visit; on Save, calculatorInput checks it, calculateMacros
 * reckons the targets and findRange picks the range. saveCalories then stores both, and a plan
 * made for another range is cleared only after that has worked. The way out depends on whether she
 * already has a diet: back if so, on to the choice of one if not.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNow } from '@/components/hooks/useNow';
import { Input } from '@/components/inputs';
import { FootButton } from '@/components/small/FootButton';
import { AppStrings, ButtonText, POPUP_THEME_ID } from '@/constants/texts';
import { BUTTON_SIZE, Button } from '@/design/buttons';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { AppText, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { calculateMacros, MacroOptions } from '@/nutrition/rules/calculateMacros';
import { alert } from '@/platform/alert';
import { getMacrosData, removeMacrosData } from '@/services/profile/macrosData';
import { useProfileData } from '@/services/profile/useProfileData';
import { NavBar } from '@/shell/header/NavBar';
import type { HandedOver } from '@/shell/navigation/handOver';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectWeightUnit } from '@/workout/state/weightUnit';
import { ButtonTab, ButtonTabs } from '../ButtonTabs';
import { clearOutdatedPlan } from '../diet/clearOutdatedPlan';
import { useCustomGoBack } from '../useCustomGoBack';
import { ageOf, answersOf, type CalorieForm, calculatorInput, isWeight } from './calorieForm';
import { DropDownBox } from './DropDownBox';
import { findRange } from './findRange';
import { saveCalories } from './saveCalories';

export type CalorieInformationParams =
  | {
      /** She has a plan, which another calorie range clears. */
      fromProfile?: boolean;
      /**
       * Handed on to SelectDiet when she has no diet yet, so that the way back stays the same
       * there.
       */
      customGoBack?: HandedOver<() => void>;
    }
  | undefined;

/**
 * For feet and inches the form keeps the value itself, for goals and activity levels the label.
 * calculatorInput looks the label up again, so 'Maintain Weight' becomes 0.
 */
const { feet, inches, goals, activityLevels } = MacroOptions;

/** Works out how much she should eat, and chooses the range of her meal plans. */
export function CalorieInformationScreen({
  navigation,
  route: { params },
}: ScreenProps<'CalorieInformation'>) {
  // The screen may be opened without params, and then counts as not coming from the profile.
  const { fromProfile, customGoBack } = params ?? {};
  const dispatch = useAppDispatch();
  // Text such as '30', or empty without a date of birth. Empty shows the button to set one, and
  // also makes calculatorInput give undefined, so nothing can be saved.
  const age = ageOf(useProfileData().date_of_birth, useNow());
  const [form, change] = useCalorieForm();
  const [isSaving, setSaving] = useState(false);
  const goBack = useCustomGoBack(customGoBack);
  // Age can't be typed here: it follows from the date of birth, which is changed on the profile's
  // own screen.
  const editProfile = () => navigation.navigate('ProfileEdit');

  // Runs in two halves, since a question to her may lie between finding the range and storing it.
  // The first half changes none of her targets, so answering No leaves them as they were.
  const save = async () => {
    const input = calculatorInput(form, age);
    // A chosen 0 is an answer: 5 ft and 0 in pass, while an empty weight or no inches at all end
    // here.
    if (!input) return alert('', 'All fields are required for your personalized meal plan');
    const macros = calculateMacros(input);
    setSaving(true);
    const found = await dispatch(findRange(macros.calories));
    // The button is released before the question, because No runs no code that could release it.
    setSaving(false);
    // findRange has told her of the failure by now.
    if (!found) return;

    const { range, hasDiet, outdatesPlan } = found;
    // Called at once, or from the Yes of the question. It sets the busy state anew, as the first
    // half has ended it.
    const store = async (clearsPlan: boolean) => {
      setSaving(true);
      // The save must come before the clearing: if it fails, she keeps her plan and stays on the
      // form with her answers. After a success the busy state is left on, as the screen is left.
      if (!(await dispatch(saveCalories(form, age, { macros, range })))) return setSaving(false);
      if (clearsPlan) await dispatch(clearOutdatedPlan());
      // With a diet there is nothing more to ask. Otherwise SelectDiet takes this screen's place
      // in the stack, so that going back from there doesn't lead to the form again.
      if (hasDiet) navigation.pop();
      else navigation.replace('SelectDiet', { fromProfile, customGoBack });
    };
    // outdatesPlan already implies a diet. If her range is 1801 to 2200 and the new target 2240,
    // findRange still gives her own range, and no question is asked.
    if (!(fromProfile && outdatesPlan)) return store(false);
    alert(
      'Change Calorie Range',
      'Are you sure you want to change your calorie range? Please note changing your calorie range will clear your current meal plan.',
      [
        { text: ButtonText.NO, style: 'cancel' },
        { text: ButtonText.YES, onPress: () => store(true) },
      ],
    );
  };

  return (
    <Screen
      navigation={navigation}
      bar={
        <NavBar
          navigation={navigation}
          navTitle={AppStrings.profileSettings.TITLE_CALORIE_CALCULATOR}
          canGoBack
          customGoBack={goBack}
        />
      }
      scroll
      style={styles.page}
      foot={<FootButton label="Save" busy={isSaving} onPress={save} />}
    >
      <AppText text="We need to know a little bit about you so that we can create the perfect plan for your goals" />
      <Row icon={ICON_TYPE.Age}>
        {age ? (
          <>
            <Input
              placeholder="Age"
              value={`${age} years old`}
              editable={false}
              containerStyle={styles.wide}
            />
            <AppText
              text={ButtonText.EDIT}
              weight={WEIGHT.SemiBold}
              color={PrimaryColour.ActiveBlue}
              onPress={editProfile}
              style={styles.edit}
            />
          </>
        ) : (
          <Button
            label="Set Date of Birth"
            size={BUTTON_SIZE.Large}
            onPress={editProfile}
            style={styles.wide}
          />
        )}
      </Row>
      <Row icon={ICON_TYPE.Height}>
        <DropDownBox
          placeholder="Height (Ft)"
          title="Select Feet"
          popupName={POPUP_THEME_ID.CalorieInfoHeightFeetPicker}
          options={feet.map(({ value }) => value)}
          value={form.feet}
          unit="ft"
          onChange={(chosen) => change({ feet: chosen })}
          style={styles.wider}
        />
        <DropDownBox
          placeholder="(Inches)"
          title="Select Inches"
          popupName={POPUP_THEME_ID.CalorieInfoHeightInchesPicker}
          options={inches.map(({ value }) => value)}
          value={form.inches}
          unit="in"
          onChange={(chosen) => change({ inches: chosen })}
          style={styles.wide}
        />
      </Row>
      <Row icon={ICON_TYPE.Weight}>
        <Input
          placeholder="Weight"
          value={form.weight}
          keyboardType="decimal-pad"
          // The keyboard of some phones has only a comma.
          onChangeText={(typed) => {
            // Replaces the first comma only: '70,5' becomes '70.5'. In '70,5,' the second comma
            // stays, isWeight refuses the text and the form keeps its former weight.
            const weight = typed.replace(',', '.');
            if (isWeight(weight)) change({ weight });
          }}
          containerStyle={styles.wide}
        />
        <ButtonTabs>
          <ButtonTab
            buttonText="KG"
            isActive={form.weightUnit !== 'lb'}
            onPress={() => change({ weightUnit: 'kg' })}
          />
          <ButtonTab
            buttonText="LBS"
            isActive={form.weightUnit === 'lb'}
            onPress={() => change({ weightUnit: 'lb' })}
          />
        </ButtonTabs>
      </Row>
      <Row icon={ICON_TYPE.Goal}>
        <DropDownBox
          placeholder="Goal"
          title="Your Goal"
          popupName={POPUP_THEME_ID.CalorieInfoGoalPicker}
          options={goals.map(({ label }) => label)}
          value={form.goal}
          onChange={(goal) => change({ goal })}
          style={styles.wide}
        />
      </Row>
      <Row icon={ICON_TYPE.ActivityLevel}>
        <DropDownBox
          placeholder="Activity Level"
          title="Your Activity Level"
          popupName={POPUP_THEME_ID.CalorieInfoActivityLevelPicker}
          options={activityLevels.map(({ label }) => label)}
          value={form.activityLevel}
          onChange={(activityLevel) => change({ activityLevel })}
          style={styles.wide}
        />
      </Row>
    </Screen>
  );
}

/**
 * One line of the form: an icon, and beside it the fields that belong to it.
 */
const Row = ({ icon, children }: { icon: ICON_TYPE; children: ReactNode }) => (
  <View style={styles.row}>
    <SvgIcons type={icon} />
    {children}
  </View>
);

/** What she fills in, beginning with her last answers, and the first time with her own unit. */
function useCalorieForm() {
  // Whatever the store holds other than 'kg' counts as pounds.
  const weightUnit = useAppSelector(selectWeightUnit) === 'kg' ? 'kg' : 'lb';
  // Undefined until the record is read, and afterwards too if it had no usable answers.
  const [last, setLast] = useState<CalorieForm>();
  // Holds just what she changed on this visit. Kept apart from the last answers, so that a record
  // which arrives late can't overwrite what she has already typed.
  const [typed, setTyped] = useState<CalorieForm>({});
  useEffect(() => {
    readAnswers().then(setLast);
  }, []);
  // Builds on the held state and not on that of the last render, so two changes in quick
  // succession both survive. Fields that are not named stay as they are.
  const change = (answers: CalorieForm) => setTyped((held) => ({ ...held, ...answers }));
  // Later spreads win: last answers of weight '60' and feet [5], with '62' typed, give '62' and
  // [5]. The unit from the store counts only while there are no last answers; answers without a
  // unit mean kilograms, in the tabs as in calculatorInput.
  return [{ ...(last ?? { weightUnit }), ...typed }, change] as const;
}

/** A record without answers for this form is of no use any more. */
async function readAnswers() {
  // A read that fails counts as no answers, so the form still opens, with just her unit.
  const answers = await getMacrosData().then(answersOf, () => undefined);
  if (!answers) await removeMacrosData();
  return answers;
}

const styles = StyleSheet.create({
  page: { gap: SPACING.Xs, padding: SPACING.S },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs },
  wide: { flex: 1 },
  // Its placeholder is longer than that of its neighbour.
  wider: { flex: 1.2 },
  // Room for a finger, which reaches into the margin.
  edit: { padding: SPACING.Xxs, margin: -SPACING.Xxs },
});
