import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { getChallenges, quitChallenge } from '@/challenges/api/challenges';
import { membershipChanges } from '@/challenges/api/membershipChanges';
import { getCompetitionChallengeRegistration } from '@/challenges/api/registrations';
import { useCongratulate } from '@/challenges/completed/useCongratulate';
import type { Challenge } from '@/challenges/types';
import { useEachVisit } from '@/components/hooks/useEachVisit';
import { useNow } from '@/components/hooks/useNow';
import { CHALLENGE_DOCUMENT_TYPE } from '@/constants/contentModel/challenges';
import { Errors } from '@/constants/texts';
import { SPACING } from '@/design/theme';
import { inOrder } from '@/helpers/inOrder';
import { alert } from '@/platform/alert';
import { Analytics } from '@/services/analytics/Analytics';
import { setQuarterlyChallengeNameForBraze } from '@/services/messaging/attributes';
import { useProfileData } from '@/services/profile/useProfileData';
import type { Navigation } from '@/shell/navigation/screenNavigation';
import { boxState } from './boxState';
import { ChallengeBox } from './ChallengeBox';
import { CompetitionChallengeBox } from './CompetitionChallengeBox';
import { EventChallengeBox } from './EventChallengeBox';

const { CompetitionChallenge, EventChallenge } = CHALLENGE_DOCUMENT_TYPE;
const NAME = 'Quarterly Challenge Name';

/** The challenges that she can join or takes part in. */
export function DashboardChallenges({ navigation }: { navigation: Navigation }) {
  const { email, id } = useProfileData();
  const congratulate = useCongratulate();
  const [challenges, setChallenges] = useState<Challenge[]>([]);
  const now = useNow();

  const changes = useSyncExternalStore(membershipChanges.subscribe, membershipChanges.count);
  useEachVisit(async () => {
    if (!email || !id) return;
    const answer = await inOrder('her challenges', () => getChallenges(email, String(id)));
    if (!answer) return;
    setChallenges(answer.challenges);
    reportStanding(answer.challenges);
    congratulate(answer);
  }, changes);

  const dismiss = async (dismissed: Challenge) => {
    const { name } = dismissed;
    if (!email || !(await quitChallenge(email, dismissed.id, name))) {
      return alert(Errors.ERROR, Errors.JOIN_CHALLENGE_ERROR);
    }
    setQuarterlyChallengeNameForBraze();
    Analytics.track('Quarterly Challenge Quit', { [NAME]: name }, true, false);
    setChallenges((all) =>
      all.map((one) =>
        one.id === dismissed.id ? { ...one, status: { ...one.status, hasQuit: true } } : one,
      ),
    );
  };

  const boxes = challenges.flatMap((challenge) => {
    const state = boxState(challenge, now);
    const isKnown = challenge.type === EventChallenge || challenge.type === CompetitionChallenge;
    return state && isKnown ? { challenge, ...state } : [];
  });
  if (boxes.length === 0) return null;

  return (
    <View style={styles.boxes}>
      {boxes.map(({ canDismiss, ...box }) => {
        const { challenge } = box;
        const Box = challenge.type === EventChallenge ? EventChallengeBox : CompetitionChallengeBox;
        return (
          <ChallengeBox
            key={challenge.id}
            challengeId={challenge.id}
            canDismiss={canDismiss}
            onDismiss={() => dismiss(challenge)}
          >
            <Box navigation={navigation} {...box} />
          </ChallengeBox>
        );
      })}
    </View>
  );
}

function reportStanding(challenges: Challenge[]) {
  const joined = challenges.filter(({ status }) => status?.isSubscribed);
  for (const { name, status } of challenges) {
    if (status?.isBadgeEarned) Analytics.set({ [name]: 'Completed' });
  }
  Analytics.set({ [NAME]: joined.map(({ name }) => name).join(', ') });
  if (joined.some(({ type }) => type === CompetitionChallenge)) {
    getCompetitionChallengeRegistration();
  }
}

const styles = StyleSheet.create({ boxes: { gap: SPACING.M, paddingHorizontal: SPACING.S } });
