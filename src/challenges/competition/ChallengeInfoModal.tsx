import { StyleSheet, View } from 'react-native';
import { AdvancedImage } from '@/components/images/AdvancedImage';
import { BottomPopupModal } from '@/components/popups/BottomPopupModal';
import { DataAppText } from '@/components/small/DataAppText';
import { COMPETITION_CHALLENGE_TEXT } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { AppText, WEIGHT } from '@/design/text';
import { GraysColour, SPACING } from '@/design/theme';
import { getTrainerDisplayName } from '@/helpers/trainers';
import { useProfileData } from '@/services/profile/useProfileData';
import { chosenOption, subChallengeOf } from '../rules/subChallenges';
import type { Challenge, CompetitionChallengeRegistration } from '../types';

type ChallengeInfoModalProps = {
  challenge: Challenge;
  challengeRegistration: CompetitionChallengeRegistration;
  infoText?: string | null;
  onCloseClick: () => void;
  onChangeChallengeClick: () => void;
};

/** What she has joined, and the way to something else. */
export function ChallengeInfoModal({
  challenge,
  challengeRegistration,
  infoText,
  onCloseClick,
  onChangeChallengeClick,
}: ChallengeInfoModalProps) {
  const { first_name: userName } = useProfileData();
  const { competition_challenge, trainer, optional_preferences } = challengeRegistration;
  const subChallenge = subChallengeOf(challenge.subChallenges, challengeRegistration);
  const image =
    chosenOption(subChallenge, challengeRegistration)?.overview_image ??
    competition_challenge.image;
  const trainerName = getTrainerDisplayName(trainer);

  return (
    <BottomPopupModal title={COMPETITION_CHALLENGE_TEXT.MY_CHALLENGE} onClosePressed={onCloseClick}>
      <View style={styles.content}>
        <View style={styles.row}>
          <AdvancedImage url={image} width={100} height={100} style={styles.picture} />
          <View style={styles.words}>
            <AppText text={competition_challenge.name} weight={WEIGHT.SemiBold} />
            <AppText text={`With ${trainerName}`} color={GraysColour.OriginalGray} />
          </View>
        </View>
        <DataAppText
          text={infoText ?? ''}
          data={{
            userName,
            trainerName,
            optionalWorkout: optional_preferences
              ? `${optional_preferences.title} ${COMPETITION_CHALLENGE_TEXT.WITH} ${getTrainerDisplayName(optional_preferences.trainer)}`
              : '',
            goalName: subChallenge?.goal?.title ?? '',
            goalDescription: subChallenge?.goal?.description ?? '',
          }}
        />
        <Button
          label={COMPETITION_CHALLENGE_TEXT.CHANGE_CHALLENGE}
          type={BUTTON_TYPE.Secondary}
          size={BUTTON_SIZE.Large}
          onPress={onChangeChallengeClick}
        />
      </View>
    </BottomPopupModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACING.S },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.Xs },
  picture: { width: 100, height: 100, borderRadius: 16 },
  words: { flex: 1, gap: SPACING.Xxxxs },
});
