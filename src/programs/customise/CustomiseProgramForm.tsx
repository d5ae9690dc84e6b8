import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AdvancedBackgroundImage } from '@/components/images/AdvancedBackgroundImage';
import { AlternativeImageType } from '@/components/images/alternativeImages';
import { PictureShade } from '@/components/small/PictureShade';
import { ButtonText, GuideText } from '@/constants/texts';
import { CardText } from '@/constants/texts/cardText';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { Styles } from '@/design/styles';
import { AppText, H2, ZaravovadiText } from '@/design/text';
import { PrimaryColour, SPACING } from '@/design/theme';
import type { ProgramCustomisationData } from '../rules/customisationData';
import { shouldDisableCustomiseUserProgramBtn } from '../rules/customise';
import type { CustomisedProgram } from '../rules/setUpSteps';
import { DifficultySelector } from './DifficultySelector';
import { FrequencySelector } from './FrequencySelector';
import { StartDaySelector } from './StartDaySelector';
import { useDifficultySelector } from './useDifficultySelector';
import { useFrequencySelector } from './useFrequencySelector';
import { useProgramStartDaySelector } from './useProgramStartDaySelector';

type CustomiseProgramFormProps = ProgramCustomisationData & {
  onSetUserProgram: (choice: CustomisedProgram) => void;
  /** Covers the form while something is done with what she chose. */
  actionInProgress?: boolean;
  /** The form stands in a pop-up, which has a title of its own. */
  modalContent?: boolean;
};

/** Asks how hard, how often and, for a first program, from when on she wants to train. */
export function CustomiseProgramForm({
  programName,
  trainerNames,
  imageHero,
  imageHeroBanner,
  difficulties,
  frequencies,
  difficultyMapping,
  trimesters = [],
  fromSignup,
  finalizeProgramBtnText,
  onSetUserProgram,
  actionInProgress,
  modalContent = false,
}: CustomiseProgramFormProps) {
  const { height } = useWindowDimensions();
  const difficulty = useDifficultySelector(difficulties);
  const { selectedDifficulty } = difficulty;
  const frequency = useFrequencySelector(frequencies, selectedDifficulty, difficultyMapping);
  const { selectedFrequency } = frequency;
  const day = useProgramStartDaySelector();

  const difficultyTitle = modalContent ? GuideText.FITNESS_LEVEL : GuideText.PREFERRED_DIFFICULTY;
  const finish = () =>
    onSetUserProgram({
      difficulty: selectedDifficulty,
      frequency: selectedFrequency,
      startDay: day.startDay,
    });

  return (
    <View testID="customiseUserProgramScreen" style={!modalContent && Styles.flex}>
      <ScrollView
        testID="customiseUserProgramScrollView"
        style={modalContent && [styles.popUp, { maxHeight: height - 250 }]}
      >
        {!modalContent && (
          <>
            <AdvancedBackgroundImage
              url={imageHero}
              alternative={AlternativeImageType.WORKOUT}
              style={styles.hero}
            >
              <PictureShade text="bottom" />
              <H2 text={imageHeroBanner} color={PrimaryColour.White} textAlign="center" />
            </AdvancedBackgroundImage>
            <View style={styles.titles}>
              <ZaravovadiText text={programName} accessibilityRole="header" uppercase />
              <AppText text={CardText.with(trainerNames)} />
            </View>
          </>
        )}
        <View style={styles.choices}>
          <DifficultySelector
            {...difficulty}
            title={trimesters.length > 0 ? GuideText.TRIMESTER : difficultyTitle}
            trimesters={trimesters}
            smallLabel={modalContent}
          />
          <FrequencySelector
            {...frequency}
            title={modalContent ? GuideText.WORKOUT_DAYS_PER_WEEK : GuideText.PREFERRED_FREQUENCY}
            smallLabel={modalContent}
            noBorder={modalContent}
          />
          <StartDaySelector
            {...day}
            title={GuideText.PREFERRED_START_DAY}
            smallLabel={modalContent}
            isVisible={fromSignup}
          />
        </View>
      </ScrollView>
      <View style={styles.button}>
        <Button
          testID="finalizeUserProgramBtn"
          label={modalContent ? ButtonText.CONTINUE : finalizeProgramBtnText}
          type={modalContent ? BUTTON_TYPE.Secondary : BUTTON_TYPE.Primary}
          size={BUTTON_SIZE.Large}
          disabled={shouldDisableCustomiseUserProgramBtn(
            trimesters.length > 0,
            fromSignup,
            frequencies,
            difficulties,
            selectedDifficulty,
            selectedFrequency,
            day.startDay,
          )}
          onPress={finish}
        />
      </View>
      {actionInProgress && (
        <View style={[styles.busy, !modalContent && styles.dimmed]}>
          <LoadingSpinner />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as what it holds, as long as the screen has room.
  popUp: { flexGrow: 0 },
  hero: { aspectRatio: 1, justifyContent: 'flex-end', padding: SPACING.M },
  titles: { padding: SPACING.M, paddingBottom: 0 },
  choices: { paddingHorizontal: SPACING.M },
  button: { paddingHorizontal: SPACING.M, paddingVertical: SPACING.Xxs },
  busy: { ...StyleSheet.absoluteFill, backgroundColor: PrimaryColour.White },
  dimmed: { backgroundColor: '#00000066' },
});
