/*
 * Draws the box of an event and that of a competition, each in the same three states, so that the
 * two kinds can be compared. A state is spread into the inner box, while the ChallengeBox around
 * it gets only the id and whether it can be dismissed, which is worked out from that state.
 */
import { StyleSheet, View } from 'react-native';
import type { Challenge } from '@/challenges/types';
import { ChallengeBox } from '@/dashboard/challenges/ChallengeBox';
import { CompetitionChallengeBox } from '@/dashboard/challenges/CompetitionChallengeBox';
import { EventChallengeBox } from '@/dashboard/challenges/EventChallengeBox';
import { SPACING } from '@/design/theme';
import type { Navigation } from '@/shell/navigation/screenNavigation';

const media = 'http://localhost:4000/media/covers';
/**
 * Only navigate exists, and it does nothing. The double cast hides this from the compiler: a box
 * that calls another method while it is drawn would throw.
 */
const navigation = { navigate: () => {} } as unknown as Navigation;
const nothing = () => {};

/**
 * The cast allows missing fields. When a box starts to read another field, add it here by hand, as
 * the compiler won't ask for it.
 */
const event = {
  id: 'spring',
  name: 'Spring Forward',
  description: 'Twelve workouts in four weeks, whichever you like, and the badge is yours.',
  color: '#FFEBCA',
  logoImageUrl: `${media}/greeting/blush/trophy.png`,
} as Challenge;
const competition = {
  id: 'summit',
  name: 'Summit',
  backgroundTopColor: '#00506E',
  dashboardImageUrl: `${media}/wide/ocean/woman-lifting-weights-medium_trophy.png`,
} as Challenge;

/**
 * Only the third can be dismissed: it has started and is not joined. The first has not started,
 * and the second is joined. The states must differ, since their JSON is the React key.
 */
const states = [
  { isJoined: false, hasStarted: false },
  { isJoined: true, hasStarted: true },
  { isJoined: false, hasStarted: true },
];

/** Before the start, joined, and open to dismissal. */
export const Page = () => (
  <View style={styles.page}>
    {states.map((state) => (
      <ChallengeBox
        key={JSON.stringify(state)}
        challengeId={event.id}
        canDismiss={state.hasStarted && !state.isJoined}
        onDismiss={nothing}
      >
        <EventChallengeBox navigation={navigation} challenge={event} {...state} />
      </ChallengeBox>
    ))}
    {states.map((state) => (
      <ChallengeBox
        key={JSON.stringify(state)}
        challengeId={competition.id}
        canDismiss={state.hasStarted && !state.isJoined}
        onDismiss={nothing}
      >
        <CompetitionChallengeBox navigation={navigation} challenge={competition} {...state} />
      </ChallengeBox>
    ))}
  </View>
);

const styles = StyleSheet.create({ page: { gap: SPACING.M, padding: SPACING.S } });
