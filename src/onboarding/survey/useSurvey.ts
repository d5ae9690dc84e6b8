import { useState } from 'react';
import { useFetched } from '@/components/hooks/useFetched';
import { NavigationScreens } from '@/constants/routes';
import { useCurrentGuideWeek } from '@/programs/state/useCurrentGuideWeek';
import { setSelectedFitnessLevel } from '@/programs/state/userGuide';
import { useUserGuide } from '@/programs/state/useUserGuide';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { required } from '@/shell/screen/required';
import { useAppDispatch } from '@/store/hooks';
import { checkIfProgramRecommendationsExist } from '../api/programRecommendations';
import { getSurveys, type OnboardingSurveyAnswer } from '../api/survey';
import { answerIds, select, withoutPointless } from '../rules/survey';
import { reportSurveyAnswer } from './reportSurveyAnswer';
import type { SurveyParams } from './Survey';

/** One question of the survey, and the way to the next or to the programs that suit her. */
export function useSurvey(navigation: Navigation, params: SurveyParams = {}) {
  const { currentSurveyIndex: place = 0, surveyList, selectedAnswerIds, ...mode } = params;
  const dispatch = useAppDispatch();
  const userGuide = useUserGuide();
  const week = useCurrentGuideWeek();
  const { data, ...loading } = useFetched(
    required(async () => {
      const found = surveyList ?? (await getSurveys());
      return found.length > 0 ? found : null;
    }),
  );
  // Those of the screen before are there at once.
  const questions = surveyList ?? data ?? [];
  const [answer, setAnswer] = useState<OnboardingSurveyAnswer>();
  const [isBusy, setBusy] = useState(false);
  const question = questions[place];

  const choose = (chosen: OnboardingSurveyAnswer) => () => {
    if (question?.hasFitnessLevel) dispatch(setSelectedFitnessLevel(chosen.title.toUpperCase()));
    setAnswer(chosen);
  };

  const goOn = async () => {
    if (!question || !answer) return;
    setBusy(true);
    const selections = select(selectedAnswerIds, place, answer.id);
    const surveyAnswerIds = answerIds(questions, selections);
    const isDone = await checkIfProgramRecommendationsExist(surveyAnswerIds);
    setBusy(false);
    // She has gone back meanwhile.
    if (!navigation.isFocused()) return;

    reportSurveyAnswer(question, answer, userGuide, week);
    const left = withoutPointless(questions, selections);
    if (!isDone && place < left.length - 1) {
      navigation.push(NavigationScreens.SURVEY, {
        ...mode,
        currentSurveyIndex: place + 1,
        surveyList: left,
        selectedAnswerIds: selections,
      });
    } else {
      navigation.navigate(NavigationScreens.RECOMMENDATIONS_SETUP, { ...mode, surveyAnswerIds });
    }
  };

  return { questions, question, place, loading, answer, choose, goOn, isBusy };
}
