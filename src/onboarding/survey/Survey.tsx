import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FootButton } from '@/components/small/FootButton';
import { TagLabel } from '@/components/small/TagLabel';
import { ButtonText } from '@/constants/texts';
import { Styles } from '@/design/styles';
import { H2 } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { BackControl } from '@/shell/header/BackControl';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { Screen } from '@/shell/screen/Screen';
import { UnloadedScreen } from '@/shell/screen/UnloadedScreen';
import type { OnboardingSurveyQuestion } from '../api/survey';
import type { Selections } from '../rules/survey';
import { SurveyAnswer } from './SurveyAnswer';
import { SurveyProgressTracker } from './SurveyProgressTracker';
import { useSurvey } from './useSurvey';

/** How she came to look for a program. It goes with her from screen to screen. */
export type SearchMode = {
  fromSignup?: boolean;
  /** She looks around, and wants no other program in the place of hers. */
  explore?: boolean;
};

export type SurveyParams =
  | (SearchMode & {
      /** Counts in `surveyList`. */
      currentSurveyIndex?: number;
      surveyList?: OnboardingSurveyQuestion[];
      selectedAnswerIds?: Selections;
    })
  | undefined;

/** One question of the survey. Each has a screen of its own. */
export function Survey({ navigation, route }: ScreenProps<'Survey'>) {
  const { top } = useSafeAreaInsets();
  const { questions, question, place, loading, answer, choose, goOn, isBusy } = useSurvey(
    navigation,
    route.params,
  );
  if (!question) return <UnloadedScreen navigation={navigation} bar={null} {...loading} />;

  return (
    <Screen
      navigation={navigation}
      testID="surveyScreen"
      bar={null}
      underBar
      foot={
        <FootButton
          testID="surveyContinueBtn"
          label={ButtonText.CONTINUE}
          busy={isBusy}
          disabled={!answer}
          onPress={goOn}
        />
      }
    >
      <View style={[styles.band, { paddingTop: top + SPACING.Xxs }]}>
        <View style={styles.row}>
          <BackControl navigation={navigation} canGoBack hideBackText circleBack />
          <SurveyProgressTracker surveys={questions} activeSurveyIndex={place} />
        </View>
        <TagLabel text={question.tagLabel} style={styles.tag} />
        <H2 text={question.questionText} />
      </View>
      <ScrollView style={Styles.flex} contentContainerStyle={styles.answers}>
        {question.answers.map((item, row) => (
          <SurveyAnswer
            key={item.id}
            item={item}
            isSelected={item.id === answer?.id}
            bottomBorder={row < question.answers.length - 1}
            onClick={choose}
          />
        ))}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  band: { gap: SPACING.Xs, padding: SPACING.M, backgroundColor: GraysColour.BleakGray },
  row: { flexDirection: 'row', alignItems: 'center' },
  tag: { alignSelf: 'flex-start' },
  answers: { paddingHorizontal: SPACING.M, paddingVertical: SPACING.Xxxs },
});
