import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PanelSelect, PanelSelectWide } from '@/components/panels';
import { GuideConstants } from '@/constants/guideConstants';
import { NavigationScreens } from '@/constants/routes';
import { ButtonText, GuideText } from '@/constants/texts';
import { ButtonPrimary, ButtonSecondary } from '@/design/legacy';
import { pallette, Styles } from '@/design/styles';
import { Touchable } from '@/design/Touchable';
import { AppText, FONT_SIZE, H3, WEIGHT } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import { Analytics } from '@/services/analytics/Analytics';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import { useFrequencySelector } from '../customise/useFrequencySelector';
import { frequencyChoice } from '../rules/customise';
import { needsConsent } from '../rules/setUpSteps';
import { useGuides } from '../state/useGuides';
import type { Guide } from '../types';
import { useProgramPageInstead } from '../useProgramPageInstead';
import { LevelIndicatorIcon } from './LevelIndicatorIcon';

export type ChooseFrequencyParams = {
  /** The id of a program. */
  selectedPlan: number;
  changePlan?: boolean;
  fromSignup?: boolean;
};

const LEVELS = [
  ['BEGINNER', 1],
  ['INTERMEDIATE', 2],
  ['ADVANCED', 3],
] as const;
const { THREE_TIMES_PER_WEEK, FIVE_TIMES_PER_WEEK } = GuideConstants.frequency;
const FREQUENCIES = [
  [THREE_TIMES_PER_WEEK, 3],
  [FIVE_TIMES_PER_WEEK, 5],
] as const;
const FREQUENCY_KEYS = FREQUENCIES.map(([key]) => key);

/** Whether a program asks for more than this screen, or is offered only otherwise, such as four days a week. */
const needsItsPage = (guide: Guide) =>
  needsConsent(guide) ||
  ['ALL_LEVELS', 'EXPERT', ...LEVELS.map(([key]) => key)].every((level) => {
    const choice = frequencyChoice(FREQUENCY_KEYS, guide.difficulty_mapping, level, null);
    return choice.disabledFrequenciesForDifficulty.length === FREQUENCIES.length;
  });

/** Asks how hard and how often she wants to train before it shows a program. */
export function ChooseFrequency({ navigation, route }: ScreenProps<'ChooseFrequency'>) {
  const { selectedPlan, changePlan, fromSignup } = route.params;
  const guide = useGuides().find(({ id }) => id === selectedPlan);
  const offers = guide?.difficulty_mapping;
  const [selectedDifficulty, setDifficulty] = useState<string | null>(null);
  // What a program offers to everybody suits each level that it does not name.
  const isForAll = selectedDifficulty && !offers?.[selectedDifficulty] && offers?.ALL_LEVELS;
  const difficulty = isForAll ? 'ALL_LEVELS' : selectedDifficulty;
  const frequency = useFrequencySelector(FREQUENCY_KEYS, difficulty, offers);
  const { selectedFrequency, disabledFrequenciesForDifficulty: missing } = frequency;
  useEffect(() => Analytics.track('Choose Frequency Active', {}, false, true, null), []);
  const isUnfit = !!guide && needsItsPage(guide);
  useProgramPageInstead(navigation, isUnfit, {
    guide: { id: selectedPlan },
    changePlan,
    fromSignup,
  });
  if (isUnfit) return <UnloadedScreen navigation={navigation} />;

  const submit = () => {
    Analytics.track('Plan Configuration Selected', {
      'Guide Difficulty': selectedDifficulty,
      'Guide Frequency': selectedFrequency,
    });
    navigation.navigate(NavigationScreens.GUIDE_OVERVIEW, {
      guide: guide ?? { id: selectedPlan },
      frequency: selectedFrequency,
      difficulty,
      changePlan,
      fromSignup,
    });
  };
  const isExpert = selectedDifficulty === 'EXPERT';

  return (
    <Screen
      navigation={navigation}
      title={GuideText.CHOOSE_FREQUENCY}
      scroll
      style={styles.page}
      foot={
        <View style={styles.foot}>
          {!fromSignup && (
            <ButtonSecondary
              buttonText={ButtonText.CANCEL}
              onPress={() => navigation.pop()}
              style={styles.button}
            />
          )}
          <View style={styles.button}>
            <ButtonPrimary
              buttonText={ButtonText.CHOOSE}
              disabled={!difficulty || !selectedFrequency}
              onPress={submit}
            />
          </View>
        </View>
      }
    >
      <H3 text={GuideText.EXPERIENCE_LEVEL} />
      <View style={styles.levels}>
        {LEVELS.map(([key, level]) => {
          const isSelected = selectedDifficulty === key;
          return (
            <Touchable
              key={key}
              aria-selected={isSelected}
              onPress={() => setDifficulty(key)}
              style={Styles.flex}
            >
              <PanelSelect
                panelTitle={GuideConstants.difficulty[key]}
                isSelected={isSelected}
                style={styles.level}
              >
                <LevelIndicatorIcon
                  level={level}
                  fill={isSelected ? PrimaryColour.White : pallette.brandNavyLight}
                />
              </PanelSelect>
            </Touchable>
          );
        })}
      </View>
      <Touchable aria-selected={isExpert} onPress={() => setDifficulty('EXPERT')}>
        <PanelSelectWide panelTitle={GuideText.EXPERT_LEVEL} isSelected={isExpert} />
        <AppText
          text={GuideText.NEW}
          fontSize={FONT_SIZE.Xs}
          weight={WEIGHT.SemiBold}
          color={isExpert ? PrimaryColour.White : PrimaryColour.FireOrange}
          style={styles.new}
        />
      </Touchable>
      <H3 text={GuideText.HOW_OFTEN} style={styles.question} />
      {FREQUENCIES.map(([key, count]) => (
        <Touchable
          key={key}
          aria-selected={selectedFrequency === key}
          disabled={missing.includes(key)}
          onPress={() => frequency.setSelectedFrequency(key)}
          style={missing.includes(key) && Styles.inactive}
        >
          <PanelSelectWide
            panelTitle={GuideText.timesAWeek(count)}
            isSelected={selectedFrequency === key}
          />
        </Touchable>
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACING.Xxxs, padding: SPACING.Xs },
  levels: { flexDirection: 'row', gap: SPACING.Xxxxs },
  // On the narrowest phones its name just finds room.
  level: { width: '100%', paddingHorizontal: SPACING.Xxxs },
  // In the upper corner of its panel.
  new: { position: 'absolute', top: SPACING.Xxxs, right: SPACING.Xxs },
  question: { marginTop: SPACING.S },
  foot: { flexDirection: 'row', gap: SPACING.Xxs, padding: SPACING.Xs },
  button: { flex: 1 },
});
