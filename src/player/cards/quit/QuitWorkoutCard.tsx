import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonText, PlayerText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button } from '@/design/buttons';
import { Checkbox } from '@/design/legacy';
import { Touchable } from '@/design/Touchable';
import { AppText, H2, WEIGHT } from '@/design/text';
import { GraysColour, PrimaryColour, SecondaryColour, SPACING } from '@/design/theme';
import { getTrainerFullName } from '@/helpers/trainers';
import { Analytics } from '@/services/analytics/Analytics';
import { analyticsEvent, analyticsProps, userPropValues } from '@/services/analytics/events';
import { MPARTICLE_EVENT } from '@/services/customerData/names';
import { useNetworkConnectivity } from '@/shell/contexts/NetworkConnectivityContext';
import type { QuitCardModel } from '../../rules/DeckModel';
import { usePlayer } from '../../usePlayer';
import { useStandardWorkout } from '../../useStandardWorkout';
import { CardFrame } from '../CardFrame';

const REASONS = ['Ran Out Of Time', 'Too Easy', 'Not for me'] as const;

/** Asks why she quits, and whether the workout counts. */
export function QuitWorkoutCard({ card }: { card: QuitCardModel }) {
  const player = usePlayer();
  const { isConnected } = useNetworkConnectivity();
  const { trackStandardWorkoutEvent } = useStandardWorkout();
  const [reason, setReason] = useState<(typeof REASONS)[number]>();
  const [isComplete, setComplete] = useState(false);
  const isLeaving = useRef(false);

  const submit = () => {
    // The card is still there while the screen goes. A second tap would complete the workout again.
    if (isLeaving.current) return;
    isLeaving.current = true;
    Analytics.track(analyticsEvent.LEFT_WORKOUT, leftWorkoutProps(card, reason));
    if (isComplete) {
      player.completeOnQuit(!isConnected);
    } else {
      trackStandardWorkoutEvent(MPARTICLE_EVENT.WorkoutLeft);
      player.leaveWorkout();
    }
  };

  return (
    <CardFrame
      testID="quitWorkoutCard"
      isScrolled
      footer={
        <Button
          testID="confirmQuitWorkout"
          label={ButtonText.SUBMIT}
          type={BUTTON_TYPE.Secondary}
          size={BUTTON_SIZE.Large}
          disabled={!reason}
          onPress={submit}
          style={styles.submit}
        />
      }
    >
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <H2 text={PlayerText.WHY_QUIT} style={styles.heading} />
        {REASONS.map((text) => (
          <QuitWorkoutCheckOption
            key={text}
            testID={text}
            label={text}
            value={text === reason}
            onPress={() => setReason(text)}
          />
        ))}
        <View style={styles.separator} />
        <QuitWorkoutCheckOption
          testID="markWorkoutCompleteOption"
          label={ButtonText.MARK_WORKOUT_COMPLETE}
          value={isComplete}
          onPress={() => setComplete(!isComplete)}
        />
      </ScrollView>
    </CardFrame>
  );
}

const leftWorkoutProps = (
  { workout, userWorkout, isOffline }: QuitCardModel,
  reason: string | undefined,
) => ({
  [analyticsProps.WORKOUT_ID]: userWorkout?.id ?? workout.id,
  [analyticsProps.WORKOUT_NAME]: workout.name,
  [analyticsProps.OFFLINE]: isOffline,
  [analyticsProps.REASON]: reason,
  [analyticsProps.TRAINER_NAME]: getTrainerFullName(workout.trainer),
  [analyticsProps.WORKOUT_LENGTH]: workout.workout_length?.max || userPropValues.NONE,
});

type CheckOptionProps = { testID: string; label: string; value: boolean; onPress: () => void };

const QuitWorkoutCheckOption = ({ testID, label, value, onPress }: CheckOptionProps) => (
  <Touchable
    testID={testID}
    role="checkbox"
    aria-checked={value}
    onPress={onPress}
    style={[styles.option, value && styles.chosen]}
  >
    <AppText text={label} weight={WEIGHT.SemiBold} style={styles.label} />
    <Checkbox value={value} />
  </Touchable>
);

const styles = StyleSheet.create({
  submit: { width: 200 },
  content: { gap: SPACING.Xxs, padding: SPACING.S },
  heading: { marginVertical: SPACING.Xxxs },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: SPACING.Xs,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: GraysColour.LighterGray,
  },
  chosen: { borderColor: SecondaryColour.Turquoise, backgroundColor: PrimaryColour.IceBlue },
  label: { flex: 1 },
  separator: { height: 1, marginVertical: SPACING.Xxs, backgroundColor: GraysColour.LighterGray },
});
