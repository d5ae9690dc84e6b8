import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { CollapsibleText } from '@/components/small/CollapsibleText';
import { FootButton } from '@/components/small/FootButton';
import { LoadingModal } from '@/components/small/LoadingModal';
import { NavigationScreens } from '@/constants/routes';
import { COMPETITION_CHALLENGE_TEXT, Errors } from '@/constants/texts';
import { AppText, WEIGHT } from '@/design/text';
import { SPACING } from '@/design/theme';
import { getTrainerDisplayName, withNames } from '@/helpers/trainers';
import { alert } from '@/platform/alert';
import { useProfileData } from '@/services/profile/useProfileData';
import type { ScreenProps } from '@/shell/navigation/screenNavigation';
import { useAppDispatch } from '@/store/hooks';
import type { JoinAnswers } from '../api/registrations';
import type { Challenge, ChallengeGoal, SubChallenge } from '../types';
import { CompetitionPage } from './CompetitionPage';
import { FitnessLevelSelector } from './FitnessLevelSelector';
import { JoinQuestionsSheet } from './JoinQuestionsSheet';
import { submitCompetitionJoin } from './submitCompetitionJoin';

export type CompetitionChallengeJoinParams = {
  /** The competition, and the part of it that she has chosen. */
  sanityChallenge: Challenge;
  djangoChallenge: SubChallenge;
  goal?: ChallengeGoal;
  /** She is in the competition already, and moves to this part. */
  switchChallenge?: boolean;
};

/** The last step into a competition: how fit she is, and what it wants to know. */
export function CompetitionChallengeJoinScreen({
  navigation,
  route,
}: ScreenProps<'CompetitionChallengeJoinScreen'>) {
  const {
    sanityChallenge: competition,
    djangoChallenge: subChallenge,
    goal,
    switchChallenge: isSwitch,
  } = route.params;
  const dispatch = useAppDispatch();
  const { email = '' } = useProfileData();
  const [difficulty, setDifficulty] = useState<string>();
  const [isAsking, setAsking] = useState(false);
  const [isBusy, setBusy] = useState(false);
  const question = subChallenge.optional_metadata_workouts;
  // One without options can't be answered.
  const asks = Boolean(question?.options?.length);

  const submit = async (answers: JoinAnswers = {}) => {
    if (!difficulty || isBusy) return;
    setBusy(true);
    const outcome = await dispatch(
      submitCompetitionJoin({
        competition,
        subChallenge,
        difficulty,
        answers,
        goal,
        isSwitch,
        email,
      }),
    );
    setBusy(false);
    setAsking(false);
    if (outcome === 'joined') {
      navigation.push(NavigationScreens.COMPETITION_CHALLENGE_SCREEN, {
        challengeId: competition.id,
      });
    } else {
      alert(
        Errors.ERROR,
        outcome === 'refused' ? Errors.JOIN_CHALLENGE_ERROR : Errors.SWITCH_CHALLENGE_ERROR,
      );
    }
  };

  return (
    <CompetitionPage
      navigation={navigation}
      testID="competitionJoinScreen"
      signs="light-content"
      picture={subChallenge.image}
      video={subChallenge.video_url}
      scrollEnabled={!isAsking}
      foot={
        <FootButton
          label={COMPETITION_CHALLENGE_TEXT.CONTINUE}
          disabled={!difficulty}
          onPress={() => (asks ? setAsking(true) : submit())}
        />
      }
      over={
        <>
          <JoinQuestionsSheet
            isVisible={isAsking}
            data={question ? [question] : []}
            theme="Join Competition Challenge Confirmation"
            onAllActionsCompleted={submit}
            onClosing={() => setAsking(false)}
          />
          <LoadingModal isVisible={isBusy} />
        </>
      }
    >
      <View style={styles.content}>
        <AdvancedImage
          url={competition.secondaryLogoImageUrl}
          width={192}
          height={36}
          contentFit="contain"
          style={styles.logo}
        />
        <AppText
          text={withNames(getTrainerDisplayName(subChallenge.trainers?.[0]))}
          weight={WEIGHT.SemiBold}
        />
        <CollapsibleText text={subChallenge.description ?? ''} limit={150} noHtmlContent />
        <FitnessLevelSelector
          difficulties={subChallenge.difficulties ?? []}
          onPress={setDifficulty}
          title={COMPETITION_CHALLENGE_TEXT.CHOOSE_YOUR_FITNESS_LEVEL}
          noBorder
        />
      </View>
    </CompetitionPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACING.Xs, padding: SPACING.S },
  logo: { width: 192, height: 36, backgroundColor: 'transparent' },
});
