import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionConfirmModal } from '@/components/popups/ActionConfirmModal';
import { ButtonText, PlayerText } from '@/constants/texts';
import { BUTTON_SIZE, BUTTON_TYPE, Button, ButtonIconCircle } from '@/design/buttons';
import { ICON_SIZE, ICON_TYPE } from '@/design/icons';
import { SPACING } from '@/design/theme';
import type { ControlsModel } from '../../rules/DeckModel';
import { usePlayer } from '../../usePlayer';
import { useTestIDs } from '../useCardPlace';

/** Back, play and on. */
export const ExerciseCardControls = ({ controls }: { controls: ControlsModel }) => (
  <View style={styles.row}>
    <View style={[styles.side, styles.left]}>
      <PrevExerciseButton {...controls} />
    </View>
    <PlayPauseButton {...controls} />
    <View style={styles.side}>
      <NextExerciseButton {...controls} />
    </View>
  </View>
);

function PrevExerciseButton({ back, canGoBack, groupName }: ControlsModel) {
  const player = usePlayer();
  const nameFor = useTestIDs();
  const [isAsking, setAsking] = useState(false);
  if (back === null) return null;
  if (back === 'previous') {
    return (
      <ButtonIconCircle
        testID={nameFor('prevExerciseBtn')}
        aria-label={PlayerText.PREVIOUS}
        type={BUTTON_TYPE.Secondary}
        icon={ICON_TYPE.FullArrowUp}
        iconSize={ICON_SIZE.S}
        disabled={!canGoBack}
        onPress={() => player.back()}
      />
    );
  }
  return (
    <>
      <Button
        label={ButtonText.FINISH}
        type={BUTTON_TYPE.Secondary}
        onPress={() => setAsking(true)}
      />
      <ActionConfirmModal
        theme="Finish Workout Group"
        title={PlayerText.readyToFinish(groupName)}
        isVisible={isAsking}
        onDecline={() => setAsking(false)}
        onConfirm={() => {
          setAsking(false);
          player.finishGroup();
        }}
      />
    </>
  );
}

function PlayPauseButton({ isPlaying, playLabel }: ControlsModel) {
  const player = usePlayer();
  const nameFor = useTestIDs();
  const button = {
    testID: nameFor('playPauseBtn'),
    type: BUTTON_TYPE.Secondary,
    onPress: isPlaying ? player.pause : player.play,
  };
  return playLabel ? (
    <Button {...button} label={playLabel} />
  ) : (
    <ButtonIconCircle
      {...button}
      size={BUTTON_SIZE.Large}
      icon={isPlaying ? ICON_TYPE.Pause : ICON_TYPE.Play}
      iconSize={ICON_SIZE.S}
    />
  );
}

function NextExerciseButton({ forward }: ControlsModel) {
  const player = usePlayer();
  const nameFor = useTestIDs();
  const onPress = () => player.forward();
  return forward === 'next' ? (
    <Button label={ButtonText.NEXT} onPress={onPress} />
  ) : (
    <ButtonIconCircle
      testID={nameFor('nextExerciseBtn')}
      aria-label={ButtonText.NEXT}
      type={BUTTON_TYPE.Secondary}
      icon={ICON_TYPE.FullArrowDown}
      iconSize={ICON_SIZE.S}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.Xs,
    height: 44,
    marginTop: SPACING.Xxs,
    marginBottom: SPACING.S,
    marginHorizontal: SPACING.Xs,
  },
  side: { flex: 1, alignItems: 'flex-start' },
  left: { alignItems: 'flex-end' },
});
