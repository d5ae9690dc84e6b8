import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import { ImageListItem } from '@/components/rows/ImageListItem';
import { DeviceHeight } from '@/constants/appConstants';
import { COMPETITION_CHALLENGE_TEXT } from '@/constants/texts';
import { AppText } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { getTrainerDisplayName } from '@/helpers/trainers';
import { findSubChallenge, goalsOffered, trainersOffered } from '../rules/subChallenges';
import type { ChallengeGoal, ChallengeTrainer, SubChallenge } from '../types';

type SubChallengeChoiceProps = {
  challenges: SubChallenge[];
  onChosen: (subChallenge: SubChallenge, goal: ChallengeGoal) => void;
  onCloseClick: () => void;
};

/** First a trainer, then a goal: together they are one part of a competition. */
export function SubChallengeChoice({
  challenges,
  onChosen,
  onCloseClick,
}: SubChallengeChoiceProps) {
  const [trainer, setTrainer] = useState<ChallengeTrainer>();
  if (!trainer) {
    return (
      <TrainerSelectionModal
        challenges={challenges}
        onTrainerSelect={setTrainer}
        onCloseClick={onCloseClick}
      />
    );
  }

  const chooseGoal = (goal: ChallengeGoal) => {
    onCloseClick();
    const found = findSubChallenge(challenges, trainer, goal);
    if (found) onChosen(found, goal);
  };
  return (
    <GoalSelectionModal
      challenges={challenges}
      selectedTrainer={trainer}
      onGoalSelect={chooseGoal}
      goBackToTrainersModal={() => setTrainer(undefined)}
      onCloseClick={onCloseClick}
    />
  );
}

type TrainerSelectionModalProps = {
  challenges: SubChallenge[];
  onTrainerSelect: (trainer: ChallengeTrainer) => void;
  onCloseClick: () => void;
};

const TrainerSelectionModal = ({
  challenges,
  onTrainerSelect,
  onCloseClick,
}: TrainerSelectionModalProps) => (
  <BottomPopupModal
    title={COMPETITION_CHALLENGE_TEXT.CHOOSE_A_TRAINER}
    onClosePressed={onCloseClick}
    noContentMargins
  >
    <ScrollView style={styles.list}>
      {trainersOffered(challenges).map((trainer) => (
        <ImageListItem
          key={trainer.id}
          title={getTrainerDisplayName(trainer)}
          uri={trainer.image_profile}
          isRound
          onPress={() => onTrainerSelect(trainer)}
          style={styles.row}
        />
      ))}
    </ScrollView>
  </BottomPopupModal>
);

type GoalSelectionModalProps = {
  challenges: SubChallenge[];
  selectedTrainer: ChallengeTrainer;
  onGoalSelect: (goal: ChallengeGoal) => void;
  onCloseClick: () => void;
  goBackToTrainersModal: () => void;
};

const GoalSelectionModal = ({
  challenges,
  selectedTrainer,
  onGoalSelect,
  onCloseClick,
  goBackToTrainersModal,
}: GoalSelectionModalProps) => (
  <BottomPopupModal
    title={COMPETITION_CHALLENGE_TEXT.WHAT_IS_YOUR_GOAL}
    onClosePressed={onCloseClick}
    noContentMargins
  >
    <ScrollView style={styles.list}>
      {goalsOffered(challenges, selectedTrainer).map((goal) => (
        <ImageListItem
          key={goal.id}
          title={goal.title}
          subtitleBottom={goal.description ?? ''}
          uri={goal.icon}
          onPress={() => onGoalSelect(goal)}
          style={styles.row}
        />
      ))}
    </ScrollView>
    <AppText
      role="button"
      text={COMPETITION_CHALLENGE_TEXT.CHOOSE_A_DIFFERENT_TRAINER}
      color={GraysColour.OriginalGray}
      textAlign="center"
      onPress={goBackToTrainersModal}
      style={styles.foot}
    />
  </BottomPopupModal>
);

const styles = StyleSheet.create({
  list: { maxHeight: DeviceHeight * 0.6 },
  row: {
    paddingHorizontal: SPACING.M,
    borderBottomWidth: 1,
    borderColor: GraysColour.LighterGray,
  },
  foot: { padding: SPACING.Xs },
});
